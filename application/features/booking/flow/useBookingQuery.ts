import { useQuery } from '@tanstack/react-query';

import { QueryKeys } from '@/core/query';
import { useAuth } from '@/core/session';
import type { Source } from '@/features/booking-core';

import { bookingFlow, useBooking, type BookingState } from './store';

/** The back end for the kind of this booking. */
export const useSource = (): Source => useBooking(({ flow, schedulingType }) => flow.sources[schedulingType]);

/**
 * What all requests of the steps have in common. `about` has to contain everything on which the answer depends: if that
 * changes, the back end is asked again, and an answer is never shown for anything or anybody else. When the step is
 * closed, nothing is kept. With `isAboutVisit`, the step stays as it is while the member looks at the hours of a
 * teleconsultation above it.
 */
export function useBookingRequest(name: string, about: unknown, isAboutVisit = false) {
  const { getState: now } = bookingFlow.useFlowStore();
  const { selectedBeneficiary } = useAuth();
  const source = useSource();
  const kind = useBooking(({ flow, schedulingType, wasInPerson }) =>
    [flow.navigator, isAboutVisit && wasInPerson ? 'HEALTH' : schedulingType].join(),
  );
  return {
    source,
    now,
    options: {
      queryKey: [QueryKeys.BOOKING, selectedBeneficiary?.cdUsuarioC, kind, name, about],
      gcTime: 0,
      // When the member comes back to the app, a booking stays as it was: nothing may move under their finger.
      refetchOnWindowFocus: false,
    },
  };
}

/** Loads what a step shows. Nobody is asked for what is `known` already. */
export function useBookingQuery<Result>(
  name: string,
  about: unknown,
  ask: (source: Source, booking: BookingState, signal: AbortSignal) => Promise<Result>,
  isAboutVisit = false,
  known?: Result,
) {
  const { source, now, options } = useBookingRequest(name, about, isAboutVisit);
  // If a later step shows the same, it uses the answer of the earlier one.
  const queryFn = ({ signal }: { signal: AbortSignal }) => ask(source, now(), signal);
  return useQuery({ ...options, staleTime: Infinity, queryFn, initialData: known });
}
