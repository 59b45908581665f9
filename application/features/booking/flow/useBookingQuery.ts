import { useQuery } from '@tanstack/react-query';

import { QueryKeys } from '@/core/query';
import { useAuth } from '@/core/session';
import type { Source } from '@/features/booking-core';

import { bookingFlow, useBooking, type BookingState } from './store';

/** The back end of this booking's kind. */
export const useSource = (): Source => useBooking(({ flow, schedulingType }) => flow.sources[schedulingType]);

/**
 * What all requests of the steps have in common. `about` holds all that the answer depends on: it is asked anew when that
 * changes, and never shown for anything or anybody else. Nothing is kept once the step is closed. A step that is about a
 * visit says so: beneath the hours of a teleconsultation it stays as it was.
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
      // Nothing moves beneath the fingers of a member who comes back to their booking.
      refetchOnWindowFocus: false,
    },
  };
}

/** What a step shows of the back end. */
export function useBookingQuery<Result>(
  name: string,
  about: unknown,
  ask: (source: Source, booking: BookingState, signal: AbortSignal) => Promise<Result>,
  isAboutVisit = false,
) {
  const { source, now, options } = useBookingRequest(name, about, isAboutVisit);
  // A second step that shows the same has it from the first.
  return useQuery({ ...options, staleTime: Infinity, queryFn: ({ signal }) => ask(source, now(), signal) });
}
