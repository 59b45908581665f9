import './texts';

export { scheduleDetailsOpener } from './components/openScheduleDetails';
export { ScheduleCarousel } from './components/ScheduleCarousel';
export { ScheduleOrientationDrawer } from './components/ScheduleOrientationDrawer';
export { useTeleconsultation } from './components/useTeleconsultation';
export { sortSchedulesFromTheClosest } from './rules/appointmentInstant';
export {
  formatTypeConsultation,
  mapperExamScheduleItem,
  mapScheduleItem,
  parseSurgeryAppointment,
} from './rules/mappers';
export { writtenInstant } from './rules/writtenInstant';
export { MySchedulesService, ScheduleStatus } from './services/MySchedulesService';
export {
  cancelSchedule,
  confirmPresence,
  getPreparoExams,
  getSchedulesHistory,
  loadUpcoming,
  tellFailure,
} from './services/mySchedules';
export type { AppointmentHistoryRecord, ScheduleItem } from './services/records';
