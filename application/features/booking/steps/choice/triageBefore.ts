import { queryClient } from '@/core/query';
import { FeatureNameEnum, featureQuery } from '@/core/toggles';
import {
  hasQuestionTree,
  isTreePlace,
  opensChat,
  opensQuestionTree,
  type Booking,
  type ScheduleSpecialty,
} from '@/features/booking-core';

import type { Step } from '../../flow';

const { SCRIPT, ENABLED_SCRIPT_V2, SCRIPT_FOR_SP_CITIES } = FeatureNameEnum;

const isOn = (name: FeatureNameEnum) => queryClient.fetchQuery(featureQuery(name));

/** Asks what `triageBefore` needs first, while the member is still choosing a specialty. */
export const prepareTriage = () => [SCRIPT, ENABLED_SCRIPT_V2].forEach((name) => void isOn(name));

/**
 * Returns the triage that comes before a visit, if there is one. Call it only for members who can book the specialty
 * and have no appointment for it.
 */
export async function triageBefore(
  booking: Booking,
  specialty: ScheduleSpecialty,
  { hasTreeBesideChat, signal }: { hasTreeBesideChat: boolean; signal?: AbortSignal },
): Promise<Extract<Step, 'chat' | 'questions'> | undefined> {
  if (!(await isOn(SCRIPT))) return undefined;
  const hasChat = await isOn(ENABLED_SCRIPT_V2);
  if (hasChat && (await opensChat(booking, specialty, signal))) return 'chat';
  if ((hasChat && !hasTreeBesideChat) || !hasQuestionTree(specialty)) return undefined;
  const isAskedHere = await isTreePlace(booking.scheduleData.district ?? {}, () => isOn(SCRIPT_FOR_SP_CITIES));
  return isAskedHere && (await opensQuestionTree(booking, specialty, signal)) ? 'questions' : undefined;
}
