import { RegisterEvent } from '@/core/reporting';

import {
  booleanToYesOrNoStr,
  ScheduleTaggingEnum,
  ScheduleTaggingVariables,
  ScheduleTypeError,
  ScheduleTypeTaggingNames,
} from '../events';
import type { Booking } from '../records';

// These events tell the people who look after the agendas where members couldn't go on. No request waits for an event.

const typeOf = ({ schedulingType, scheduleData }: Booking) =>
  ScheduleTypeTaggingNames[scheduleData.selectedProvider?.telemedicine ? 'TELECONSULTATION' : schedulingType];

export function logHalt(booking: Booking, missing: keyof typeof ScheduleTypeError, hadHours = false): void {
  // A teleconsultation needs no unit.
  if (missing === 'NOT_UNITY_AVAILABLE' && booking.schedulingType === 'TELECONSULTATION') return;
  const { district, exam, specialty } = booking.scheduleData;
  void RegisterEvent(ScheduleTaggingEnum.SCHEDULING_FLOW_ERROR, {
    [ScheduleTaggingVariables.SCHEDULE_TYPE]: typeOf(booking),
    [ScheduleTaggingVariables.SELECTED_SPECIALTY]: exam?.dsTipoExame ?? specialty?.dsEspecialidade,
    [ScheduleTaggingVariables.CITY_SCHEDULE]: district?.nmCidade,
    [ScheduleTaggingVariables.CODE_SPECIALTY]: exam?.cdTipoExame ?? specialty?.cdEspecialidade,
    [ScheduleTaggingVariables.HAD_AVAILABLE_TIMES]: booleanToYesOrNoStr(hadHours),
    [ScheduleTaggingVariables.STEP_ERROR]: ScheduleTypeError[missing],
  });
}

/** There are no units, or only units that the member has to call. */
export function logUnits(event: 'NO_CLINIC_AVAILABLE' | 'ONLY_PHONE_AVAILABLE', booking: Booking): void {
  const { exam, specialty } = booking.scheduleData;
  void RegisterEvent(ScheduleTaggingEnum[event], {
    [ScheduleTaggingVariables.SCHEDULE_TYPE]: ScheduleTypeTaggingNames[booking.schedulingType],
    ...(event === 'NO_CLINIC_AVAILABLE' && {
      [ScheduleTaggingVariables.SELECTED_SPECIALTY]: exam?.dsTipoExame ?? specialty?.cdEspecialidade,
    }),
  });
}
