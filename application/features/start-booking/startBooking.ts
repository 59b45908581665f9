import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { session } from '@/core/session';
import { PlanTypes } from '@/core/vocabulary';
import type { BookingKind } from '@/features/booking-core';
import { checkBooking } from '@/features/booking-gates';
import { holdPress } from '@/navigation/place';
import { Navigators } from '@/navigation/names';

import type { ConfirmRequest } from './confirmRequest';
import { openFlow } from './opening';
import { isInOlderFlow, navigatorOf, type GoOn } from './ways';

/** The drawers above all screens; their host puts them here. */
export const drawers: {
  askKind?: () => void;
  confirm?: (request: ConfirmRequest) => void;
  confirmBooking?: (kind: BookingKind, goOn?: GoOn) => void;
} = {};

/** Lets the member confirm for whom something begins, and how to reach them. */
export const confirmData = (request: ConfirmRequest): void => drawers.confirm?.(request);

/** The same for a booking, which then opens at its first step; behind the company's password `goOn` does it. */
export const confirmBooking = (kind: BookingKind, goOn?: GoOn): void => drawers.confirmBooking?.(kind, goOn);

/**
 * Begins a booking from anywhere. Without a kind the member is asked for it. Gives false where the member's company has to
 * act first: the screen that says so is open then. `leave` closes the caller before anything opens. `isHere` is that of a
 * press that has waited for something else before.
 */
export async function startBooking(kind?: BookingKind, leave?: () => void, isHere = holdPress()): Promise<boolean> {
  if (!kind) {
    // A dental plan has one thing to book, and its flow asks for the rest itself.
    if (session().selectedPlan?.tipoPlanoC === PlanTypes.ODONTO) openFlow(Navigators.SCHEDULE_NAVIGATOR, 'ODONTO');
    else drawers.askKind?.();
    return true;
  }
  try {
    // A dentist's flow looks at this itself.
    const gate = kind === 'ODONTO' ? 'open' : await checkBooking(kind);
    const closed = gate === 'open' ? undefined : await navigatorOf(kind);
    if (!isHere()) return false;
    leave?.();
    if (closed) openFlow(closed, kind, { step: gate === 'companyPassword' ? gate : 'defaulting' });
    else confirmBooking(kind);
    return !closed;
  } catch (error) {
    SendError(error);
    if (isHere()) showUnexpectedError();
    return false;
  }
}

/** Begins a booking from a service or a guide. The older flow of consultations asks itself what the drawers would. */
export async function startToggledBooking(kind: BookingKind, isHere = holdPress()): Promise<void> {
  const isOlder = await isInOlderFlow(kind);
  if (!isHere()) return;
  if (isOlder) openFlow(Navigators.SCHEDULE_NAVIGATOR, kind, { step: 'initialOptions' });
  else await startBooking(kind, undefined, isHere);
}
