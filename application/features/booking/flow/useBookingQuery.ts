import { useQuery } from '@tanstack/react-query';

import { QueryKeys } from '@/core/query';
import { useAuth } from '@/core/session';
import type { Source } from '@/features/booking-core';

import { bookingFlow, useBooking, type BookingState } from './store';

/** The back end of this booking's kind. */
export const useSource = (): Source => useBooking(({ flow, schedulingType }) => flow.sources[schedulingType]);

/**
 * What a step shows of the back end. `about` holds all that the answer depends on: it is asked anew when that changes, and
 * never shown for anything or anybody else. Nothing is kept once the step is closed.
 */
export function useBookingQuery<Result>(
  name: string,
  about: unknown,
  ask: (source: Source, booking: BookingState, signal: AbortSignal) => Promise<Result>,
) {
  const { getState } = bookingFlow.useFlowStore();
  const { selectedBeneficiary } = useAuth();
  const source = useSource();
  const kind = useBooking(({ flow, schedulingType }) => [flow.navigator, schedulingType].join());
  return useQuery({
    queryKey: [QueryKeys.BOOKING, selectedBeneficiary?.cdUsuarioC, kind, name, about],
    queryFn: ({ signal }) => ask(source, getState(), signal),
    retry: false,
    refetchOnWindowFocus: false,
    gcTime: 0,
  });
}
