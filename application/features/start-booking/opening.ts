import type { BookingKind, NeighborhoodItem, ScheduleData } from '@/features/booking-core';
import { goTo, replaceWith } from '@/navigation/moves';

/** The steps with which others may begin a booking. */
export type FirstStep =
  | 'banner'
  | 'initialOptions'
  | 'place'
  | 'choice'
  | 'neighborhoods'
  | 'units'
  | 'hours'
  | 'person'
  | 'defaulting'
  | 'companyPassword'
  | 'companyBlocked';

/** What a booking begins with. It stays in memory: after a reload the flow begins at its own first step. */
export interface Opening {
  /** Without it the flow chooses. */
  step?: FirstStep;
  /** What is settled already; with `codeSchedule` the booking replaces that appointment. */
  scheduleData?: ScheduleData;
  /** Of a moved appointment: where in its city the specialty or exam is offered. */
  neighborhoods?: NeighborhoodItem[];
  /** The company's password for this booking was right. */
  isBehindPassword?: boolean;
}

let last = Date.now();

/** Opens a booking's flow anew: above one that may be open already, or in the place of the present screen. */
export function openFlow(
  navigator: string,
  schedulingType: BookingKind,
  opening: Opening = {},
  isInPlace = false,
): void {
  const open = isInPlace ? replaceWith : goTo;
  open(navigator, undefined, { schedulingType, booking: String((last += 1)) }, opening);
}
