import '../texts';

export { BannerCard } from './BannerCard';
export { ScheduleEmpty } from './ScheduleEmpty';
export { ScheduleNextAppointment } from './ScheduleNextAppointment';
export { TourCard } from './TourCard';
