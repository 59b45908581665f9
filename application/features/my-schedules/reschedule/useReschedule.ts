import { showUnexpectedError } from '@/core/feedback';
import { useOpening } from '@/core/query';
import type { ScheduleItem } from '@/features/schedules';
import { openFlow, toggledNavigatorOf } from '@/features/start-booking';
import { goTo } from '@/navigation/moves';
import { MyScheduleScreens, Navigators } from '@/navigation/names';
import { holdPlace } from '@/navigation/place';

import { bookingKindOf, prepareReschedule } from './prepareReschedule';

/** Lets the member change the day and hour of an appointment. Undefined for appointments that the app can't book. */
export function useReschedule(schedule: ScheduleItem) {
  const kind = bookingKindOf(schedule);
  const isExam = kind === 'EXAM';
  const find = async () => {
    if (!kind) return undefined;
    const found = await prepareReschedule(schedule, kind);
    const navigator = await toggledNavigatorOf(kind);
    if (found.way === 'booking') return () => openFlow(navigator, kind, found.opening);
    const { EXCLUSIVE_SCHEDULE, RESCHEDULE_SCHEDULE } = MyScheduleScreens;
    const screen = found.way === 'programme' ? EXCLUSIVE_SCHEDULE : RESCHEDULE_SCHEDULE;
    return () => goTo(Navigators.MY_SCHEDULES_NAVIGATOR, screen, { kind });
  };
  const opening = useOpening(find, showUnexpectedError, isExam ? holdPlace : undefined);
  return kind && { ...opening, isExam };
}
