import { session } from '@/core/session';
import { PlanTypes } from '@/core/vocabulary';
import type { BookingKind } from '@/features/booking-core';
import { Navigators } from '@/navigation/names';

import { openFlow } from './opening';

/** The drawers above all screens; their host puts them here. */
export const drawers: { open?: (kind?: BookingKind) => void } = {};

/** Begins a booking from anywhere. Without a kind the member is asked for it. */
export function startBooking(kind?: BookingKind): void {
  // There is one thing to book, and its flow asks for the rest.
  if (!kind && session().selectedPlan?.tipoPlanoC === PlanTypes.ODONTO)
    openFlow(Navigators.SCHEDULE_NAVIGATOR, 'ODONTO');
  else drawers.open?.(kind);
}
