import './texts';

export type { ScheduleCardProps, ScheduleCarouselProps } from './components/types';
export { appointmentInstant, sortSchedulesFromTheClosest } from './rules/appointmentInstant';
export {
  formatTypeConsultation,
  mapperExamScheduleItem,
  mapScheduleHistoryItem,
  mapScheduleItem,
  parseSurgeryAppointment,
} from './rules/mappers';
export { upcomingSchedules } from './rules/upcoming';
export {
  ScheduleTypesEnum,
  SchedulesFilterStatusEnum,
  type AppointmentHistoryRecord,
  type HomeAppointmentsBody,
  type ScheduleItem,
} from './services/records';
