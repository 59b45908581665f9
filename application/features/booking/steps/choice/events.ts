import { RegisterEvent } from '@/core/reporting';
import { booleanToYesOrNoStr, ScheduleTaggingEnum, ScheduleTaggingVariables as about } from '@/features/booking-core';

import type { BookingState } from '../../flow';

export const logSelection = (name: string) =>
  void RegisterEvent(ScheduleTaggingEnum.SELECT_SPECIALTY, { [about.SELECTED_SPECIALTY]: name });

/** The specialty needs a referral or an authorization first. */
export function logReferral({ scheduleData: { district }, suggested = [] }: BookingState, name: string): void {
  void RegisterEvent(ScheduleTaggingEnum.NECESSARY_MEDICAL_REFERRAL, {
    [about.SELECTED_SPECIALTY]: name,
    [about.CITY_SCHEDULE]: district?.nmCidade,
    estado_agendamento: district?.cdUf,
    [about.HAD_SUGGESTION_SPECIALTY]: booleanToYesOrNoStr(suggested.includes(name)),
    especialidade_sugerida: suggested.join(', '),
  });
}
