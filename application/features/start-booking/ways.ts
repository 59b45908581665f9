import { queryClient } from '@/core/query';
import { FeatureNameEnum, featureQuery } from '@/core/toggles';
import type { BookingKind } from '@/features/booking-core';
import { holdPress, isInFront } from '@/navigation/place';
import { Navigators } from '@/navigation/names';

import { openFlow, type FirstStep } from './opening';

const { SCHEDULE_NAVIGATOR, SCHEDULE_NAVIGATOR_V2, SCHEDULE_EXAM_NAVIGATOR } = Navigators;

/** Asks anew. If the answer takes long, the last one counts: a slow network leads nobody into an older flow. */
const isOn = (name: string) => queryClient.fetchQuery({ ...featureQuery(name), staleTime: 0 });

/** The flow that books a kind. */
const navigators: Record<BookingKind, string> = {
  TELECONSULTATION: SCHEDULE_NAVIGATOR_V2,
  HEALTH: SCHEDULE_NAVIGATOR_V2,
  ODONTO: SCHEDULE_NAVIGATOR,
  EXAM: SCHEDULE_EXAM_NAVIGATOR,
};

/** The flow in which a kind is booked now: exams have two, and a toggle decides. */
export async function navigatorOf(kind: BookingKind): Promise<string> {
  const isOlder = kind === 'EXAM' && !(await isOn(FeatureNameEnum.NEW_EXAM_SCHEDULING_FLOW));
  return isOlder ? SCHEDULE_NAVIGATOR : navigators[kind];
}

/** Consultations have an older flow, too: `toggledNavigatorOf` gives it while the newer one is off. */
export const isInOlderFlow = async (kind: BookingKind): Promise<boolean> =>
  (kind === 'HEALTH' || kind === 'TELECONSULTATION') && !(await isOn(FeatureNameEnum.SCHEDULE_V2));

/** The flow for services, guides and moved appointments. */
export const toggledNavigatorOf = async (kind: BookingKind): Promise<string> =>
  (await isInOlderFlow(kind)) ? SCHEDULE_NAVIGATOR : navigatorOf(kind);

/** Opens a step of a kind's flow, unless the member has gone elsewhere before it was known which flow that is. */
export async function openStep(kind: BookingKind, step: FirstStep): Promise<void> {
  const isHere = holdPress();
  const navigator = await navigatorOf(kind);
  if (isHere()) openFlow(navigator, kind, { step });
}

const firstSteps: Record<BookingKind, FirstStep> = {
  TELECONSULTATION: 'choice',
  HEALTH: 'place',
  ODONTO: 'place',
  EXAM: 'place',
};

/** Opens a step in the flow that has asked for the company's password, above that. */
export type GoOn = (step: FirstStep) => void;

/** Begins a booking behind all drawers, unless the member has changed their mind by then. */
export async function openBooking(kind: BookingKind, goOn?: GoOn, isWanted = () => true): Promise<void> {
  const navigator = await navigatorOf(kind);
  const step = firstSteps[kind];
  if (!isWanted()) return;
  if (goOn && isInFront(navigator)) goOn(step);
  else openFlow(navigator, kind, { step, isBehindPassword: goOn !== undefined });
}
