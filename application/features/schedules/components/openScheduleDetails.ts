import { goTo } from '@/navigation/moves';
import { MyScheduleScreens, Navigators } from '@/navigation/names';

import type { ScheduleItem } from '../services/records';

/** Opens an appointment's details. */
export const openScheduleDetails = (schedule: ScheduleItem) =>
  goTo(Navigators.MY_SCHEDULES_NAVIGATOR, MyScheduleScreens.SCHEDULE_DETAILS, undefined, schedule);
