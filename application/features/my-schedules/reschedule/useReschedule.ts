import { useRef, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import type { ScheduleItem } from '@/features/schedules';
import { openFlow, toggledNavigatorOf } from '@/features/start-booking';
import { goTo } from '@/navigation/moves';
import { holdPress } from '@/navigation/place';
import { MyScheduleScreens, Navigators } from '@/navigation/names';

import { bookingKindOf, prepareReschedule } from './prepareReschedule';

/** The way to another day for an appointment. What takes a moment to prepare opens only for who still waits for it. */
export function useReschedule(schedule: ScheduleItem) {
  const kind = bookingKindOf(schedule);
  const turn = useRef(0);
  const [isPreparing, setIsPreparing] = useState(false);
  if (!kind) return undefined;

  const start = async (): Promise<void> => {
    const own = (turn.current += 1);
    setIsPreparing(true);
    const isHere = holdPress();
    const isWanted = () => own === turn.current && isHere();
    try {
      const found = await prepareReschedule(schedule, kind);
      const navigator = await toggledNavigatorOf(kind);
      if (!isWanted()) return;
      if (found.way === 'booking') openFlow(navigator, kind, found.opening);
      else {
        const { EXCLUSIVE_SCHEDULE, RESCHEDULE_SCHEDULE } = MyScheduleScreens;
        const screen = found.way === 'programme' ? EXCLUSIVE_SCHEDULE : RESCHEDULE_SCHEDULE;
        goTo(Navigators.MY_SCHEDULES_NAVIGATOR, screen, { kind });
      }
    } catch (error) {
      SendError(error);
      if (isWanted()) showUnexpectedError(start);
    } finally {
      if (own === turn.current) setIsPreparing(false);
    }
  };
  return {
    isPreparing,
    start: () => void start(),
    /** The member wants something else. */
    drop: () => {
      turn.current += 1;
      setIsPreparing(false);
    },
  };
}
