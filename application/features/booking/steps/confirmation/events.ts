import { RegisterEvent } from '@/core/reporting';
import { session } from '@/core/session';
import {
  booleanToYesOrNoStr,
  BookingOrigin,
  BookingType,
  ScheduleStepsNames,
  ScheduleTaggingEnum,
  ScheduleTaggingVariables as about,
  ScheduleTypeTaggingNames,
} from '@/features/booking-core';

import { choiceOf } from '../../components/titles';
import { distanceOf, hadSuggestion, isRedirected } from '../../components/useStepEvents';
import type { BookingState } from '../../flow';

/** Tells analytics that the appointment is made and has a protocol. */
export function logSuccess(booking: BookingState): void {
  const { schedulingType: kind, scheduleData, booked, suggested = [], flow } = booking;
  const { district, selectedProvider: unit, professional, exam, specialty, schedule } = scheduleData;
  if (!booked?.protocol) return;
  void RegisterEvent(ScheduleTaggingEnum.SCHEDULE_SUCCESS, {
    ...(booked.date && { [about.SCHEDULE_DATE]: booked.date }),
    [about.IS_REBOOKING]: booleanToYesOrNoStr(schedule !== undefined),
    [about.SCHEDULE_TYPE]: ScheduleTypeTaggingNames[unit?.telemedicine ? 'TELECONSULTATION' : kind],
    [about.SELECTED_SPECIALTY]: choiceOf(booking),
    protocolo_agendamento: booked.protocol,
    [about.SELECTED_UNIT]: unit?.name,
    [about.SCHEDULE_TIME]: professional?.hour,
    [about.CITY_SCHEDULE]: district?.nmCidade,
    [about.STATE_SCHEDULE]: district?.nmUf,
    [about.HAD_SUGGESTION_SPECIALTY]: hadSuggestion(booking),
    [about.SUGGESTED_SPECIALTY]: suggested.join(', '),
    [about.CODE_SPECIALTY]: exam?.cdTipoExame ?? specialty?.cdEspecialidade,
    [about.BOOKING_ORIGIN]: BookingOrigin[kind],
    [about.BOOKING_TYPE]: BookingType[kind],
    ...(flow.rules.isCountedInFull('confirmation') && {
      [about.CURRENT_STEP]: ScheduleStepsNames.SCHEDULE_FINISH,
      beneficiary_card: session().selectedBeneficiary?.cdUsuarioC,
      geolocation: String(!district?.byManual),
    }),
    ...(isRedirected(booking) && { [about.BOOKING_REDIRECT]: 'true' }),
    ...distanceOf(booking),
  });
}
