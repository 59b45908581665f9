import { analyticsLogConversion, conversionNames, eventNames, RegisterEvent } from '@/core/reporting';
import {
  ScheduleTaggingEnum,
  ScheduleTaggingVariables as about,
  ScheduleTypeTaggingNames,
  type BookingKind,
} from '@/features/booking-core';

import type { BookingState } from '../../flow';

type Conversion = keyof typeof conversionNames;
const conversions: Record<BookingKind, [booked: Conversion, rescheduled: Conversion]> = {
  HEALTH: ['HEALTH_BOOKING_COMPLETE', 'HEALTH_RESCHEDULE_COMPLETE'],
  TELECONSULTATION: ['TELE_BOOKING_COMPLETE', 'TELE_RESCHEDULE_COMPLETE'],
  ODONTO: ['DENTAL_BOOKING_COMPLETE', 'DENTAL_RESCHEDULE_COMPLETE'],
  EXAM: ['EXAM_BOOKING_COMPLETE', 'EXAM_RESCHEDULE_COMPLETE'],
};

const wanted = ({ schedulingType, scheduleData: { exam, specialty } }: BookingState) => ({
  [about.SCHEDULE_TYPE]: ScheduleTypeTaggingNames[schedulingType],
  [about.SELECTED_SPECIALTY]: exam?.dsTipoExame ?? specialty?.dsEspecialidade,
  [about.CODE_SPECIALTY]: exam?.cdTipoExame ?? specialty?.cdEspecialidade,
});

/** Tells analytics what is being booked. */
export const logConfirmed = (booking: BookingState) =>
  void RegisterEvent(ScheduleTaggingEnum.CLICK_CONFIRM_SCHEDULING, wanted(booking));

/** Tells analytics that the member reads why there is no appointment. */
export const logFailure = (event: string, booking: BookingState) =>
  void RegisterEvent(event, { data_erro: new Date().toISOString(), ...wanted(booking) });

/** Tells analytics that the appointment is made or changed. */
export function logMade({ schedulingType: kind, scheduleData }: BookingState): void {
  const { codeSchedule, specialty, selectedProvider } = scheduleData;
  const [booked, rescheduled] = conversions[kind];
  void analyticsLogConversion(conversionNames[codeSchedule ? rescheduled : booked]);
  if (codeSchedule) {
    void RegisterEvent(ScheduleTaggingEnum.RESCHEDULE, {
      [about.SCHEDULE_TYPE]: kind,
      [about.SELECTED_SPECIALTY]: specialty?.dsEspecialidade,
    });
  }
  if (kind === 'HEALTH' && selectedProvider?.telemedicine) void RegisterEvent(eventNames.TELE_BOOKING_IN_HEALTH_FLOW);
}
