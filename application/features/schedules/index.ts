import './texts';

export { ChangeFailed } from './components/ChangeFailed';
export { ConfirmPresence } from './components/ConfirmPresence';
export { ExamPreparationDrawer } from './components/ExamPreparationDrawer';
export { openScheduleDetails } from './components/openScheduleDetails';
export { ScheduleCarousel } from './components/ScheduleCarousel';
export { ScheduleFrame } from './components/ScheduleFrame';
export { ScheduleOrientationDrawer } from './components/ScheduleOrientationDrawer';
export { SurgeryPreparationDrawer } from './components/SurgeryPreparationDrawer';
export { useScheduleCards } from './components/useScheduleCards';
export { openTeleconsultationVideo, useTeleconsultation } from './components/useTeleconsultation';
export { appointmentInstant, sortSchedulesFromTheClosest } from './rules/appointmentInstant';
export { isSameSchedule } from './rules/isSameSchedule';
export {
  addressOf,
  formatTypeConsultation,
  mapperExamScheduleItem,
  mapScheduleHistoryItem,
  mapScheduleItem,
  parseSurgeryAppointment,
} from './rules/mappers';
export { presenceEvents } from './rules/presenceEvents';
export { provesGone } from './rules/provesGone';
export { canChange, useIsPresenceOpen, useIsRoomOpen } from './rules/timeWindows';
export { writtenInstant, writtenMoment } from './rules/writtenInstant';
export { MySchedulesService, ScheduleStatus } from './services/MySchedulesService';
export {
  cancelSchedule,
  confirmPresence,
  findUpcoming,
  getPreparoExams,
  getSchedulesHistory,
  loadUpcoming,
  prepareUpcoming,
  refreshSchedules,
  searchUpcoming,
  tellFailure,
} from './services/mySchedules';
export {
  SchedulesFilterStatusEnum,
  ScheduleTypesEnum,
  type AppointmentHistoryRecord,
  type ScheduleItem,
} from './services/records';
