import { goTo } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

/** The member's appointments; a booking that is still half-done waits beneath them. */
export const openMySchedules = () => goTo(Navigators.MY_SCHEDULES_NAVIGATOR);
