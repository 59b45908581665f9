import { goHome, goTo } from '@/navigation/moves';
import { MyScheduleNavigator, Navigators } from '@/navigation/names';

/** Opens the list of the member's appointments. An unfinished booking stays open beneath it. */
export const openMySchedules = () => goTo(Navigators.MY_SCHEDULES_NAVIGATOR, MyScheduleNavigator.MY_SCHEDULES_HOME_TAB);

/** Leaves the booking for that list. The home lies beneath it. */
export function leaveForMySchedules(): void {
  goHome();
  openMySchedules();
}
