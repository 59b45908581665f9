import './texts';

export { ConfirmPresence } from './components/ConfirmPresence';
export { ExamPreparationDrawer } from './components/ExamPreparationDrawer';
export { scheduleDetailsOpener } from './components/openScheduleDetails';
export { ScheduleCard, ScheduleTypeIcons, type ScheduleCardProps } from './components/ScheduleCard';
export { ScheduleCarousel, type ScheduleCarouselProps } from './components/ScheduleCarousel';
export { ScheduleOrientationDrawer, type ScheduleOrientationDrawerProps } from './components/ScheduleOrientationDrawer';
export { SurgeryPreparationDrawer } from './components/SurgeryPreparationDrawer';
export { useTeleconsultation } from './components/useTeleconsultation';
export { appointmentInstant, sortSchedulesFromTheClosest } from './rules/appointmentInstant';
export {
  formatTypeConsultation,
  mapperExamScheduleItem,
  mapScheduleHistoryItem,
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
  refreshSchedules,
  tellFailure,
} from './services/mySchedules';
export {
  ScheduleTypesEnum,
  SchedulesFilterStatusEnum,
  type AppointmentHistoryRecord,
  type HomeAppointmentsBody,
  type ScheduleItem,
} from './services/records';
