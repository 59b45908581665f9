import { goTo, leaveFlow } from '@/navigation/moves';
import { isInFront } from '@/navigation/place';
import { MyScheduleNavigator, Navigators } from '@/navigation/names';

/** The list of the member's appointments; a booking that is still half-done waits beneath it. */
export const openMySchedules = () => goTo(Navigators.MY_SCHEDULES_NAVIGATOR, MyScheduleNavigator.MY_SCHEDULES_HOME_TAB);

/** Leaves a finished booking. One that began at an appointment may have replaced that: the list shows what is there now. */
export function leaveBooking(): void {
  leaveFlow();
  if (isInFront(Navigators.MY_SCHEDULES_NAVIGATOR)) openMySchedules();
}
