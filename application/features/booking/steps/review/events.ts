import { analyticsLogConversion, conversionNames, eventNames, RegisterEvent } from '@/core/reporting';
import {
  ScheduleTaggingEnum,
  ScheduleTaggingVariables as about,
  ScheduleTypeTaggingNames,
  type BookingKind,
} from '@/features/booking-core';

import type { BookingState } from '../../flow';

type Conversion = keyof typeof conversionNames;
const conversions: Record<BookingKind, [booked: Conversion, moved: Conversion]> = {
  HEALTH: ['HEALTH_BOOKING_COMPLETE', 'HEALTH_RESCHEDULE_COMPLETE'],
  TELECONSULTATION: ['TELE_BOOKING_COMPLETE', 'TELE_RESCHEDULE_COMPLETE'],
  ODONTO: ['DENTAL_BOOKING_COMPLETE', 'DENTAL_RESCHEDULE_COMPLETE'],
  EXAM: ['EXAM_BOOKING_COMPLETE', 'EXAM_RESCHEDULE_COMPLETE'],
};

/** The member wants the appointment as it stands. */
export function logConfirmed({ schedulingType, scheduleData: { exam, specialty } }: BookingState): void {
  void RegisterEvent(ScheduleTaggingEnum.CLICK_CONFIRM_SCHEDULING, {
    [about.SCHEDULE_TYPE]: ScheduleTypeTaggingNames[schedulingType],
    [about.SELECTED_SPECIALTY]: exam?.dsTipoExame ?? specialty?.dsEspecialidade,
    [about.CODE_SPECIALTY]: exam?.cdTipoExame ?? specialty?.cdEspecialidade,
  });
}

/** The appointment is made, or moved. */
export function logMade({ schedulingType: kind, scheduleData }: BookingState): void {
  const { codeSchedule, specialty, selectedProvider } = scheduleData;
  const [booked, moved] = conversions[kind];
  void analyticsLogConversion(conversionNames[codeSchedule ? moved : booked]);
  if (codeSchedule) {
    void RegisterEvent(ScheduleTaggingEnum.RESCHEDULE, {
      [about.SCHEDULE_TYPE]: kind,
      [about.SELECTED_SPECIALTY]: specialty?.dsEspecialidade,
    });
  }
  if (kind === 'HEALTH' && selectedProvider?.telemedicine) void RegisterEvent(eventNames.TELE_BOOKING_IN_HEALTH_FLOW);
}
