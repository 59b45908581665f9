// All that a booking is made of is fetched together. Use it by `import()` only.
import './texts';

export { consultationsV2, digitalUnit, exams, isExam, ProgramTypeEnum } from '@/features/booking-core';
export { ScheduleExamNavigator, ScheduleNavigator, ScheduleNavigatorV2 } from './navigation';
