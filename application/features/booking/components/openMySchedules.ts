import { goHome, goTo } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

/** Ends the booking at the member's appointments; the way back from them leads home. */
export function openMySchedules(): void {
  goHome();
  goTo(Navigators.MY_SCHEDULES_NAVIGATOR);
}
