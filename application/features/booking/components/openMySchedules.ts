import { goTo, leaveFlow } from '@/navigation/moves';
import { isInFront } from '@/navigation/place';
import { MyScheduleNavigator, Navigators } from '@/navigation/names';

/** Opens the list of the member's appointments. An unfinished booking stays open beneath it. */
export const openMySchedules = () => goTo(Navigators.MY_SCHEDULES_NAVIGATOR, MyScheduleNavigator.MY_SCHEDULES_HOME_TAB);

/**
 * Leaves a finished booking. If it was opened from an appointment, it may have replaced that one, so the list of
 * appointments opens.
 */
export function leaveBooking(): void {
  leaveFlow();
  if (isInFront(Navigators.MY_SCHEDULES_NAVIGATOR)) openMySchedules();
}
