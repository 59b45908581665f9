import { RegisterEvent } from '@/core/reporting';
import {
  booleanToYesOrNoStr,
  ScheduleTaggingEnum,
  ScheduleTaggingVariables as about,
  type BookingKind,
  type Choice,
} from '@/features/booking-core';

import type { BookingState } from '../../flow';
import { nameOf } from './choices';

export const logSelection = (choice: Choice, kind: BookingKind) =>
  void RegisterEvent(ScheduleTaggingEnum.SELECT_SPECIALTY, { [about.SELECTED_SPECIALTY]: nameOf(choice, kind) });

/** Tells analytics that the member needs a referral or an authorization for this specialty. */
export function logReferral(
  { scheduleData: { district }, suggested = [] }: BookingState,
  name: string,
  state: 'cdUf' | 'nmUf',
): void {
  void RegisterEvent(ScheduleTaggingEnum.NECESSARY_MEDICAL_REFERRAL, {
    [about.SELECTED_SPECIALTY]: name,
    [about.CITY_SCHEDULE]: district?.nmCidade,
    estado_agendamento: district?.[state],
    [about.HAD_SUGGESTION_SPECIALTY]: booleanToYesOrNoStr(suggested.includes(name)),
    especialidade_sugerida: suggested.join(', '),
  });
}
