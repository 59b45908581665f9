import { canOpen, goTo } from '@/navigation/moves';
import { MyScheduleScreens, Navigators } from '@/navigation/names';

import type { ScheduleItem } from '../services/records';

/** Opens an appointment's details; there is no such way while the app does not have them. */
export const scheduleDetailsOpener = () =>
  canOpen(Navigators.MY_SCHEDULES_NAVIGATOR)
    ? (schedule: ScheduleItem) =>
        goTo(Navigators.MY_SCHEDULES_NAVIGATOR, MyScheduleScreens.SCHEDULE_DETAILS, undefined, schedule)
    : undefined;
