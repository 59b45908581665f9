import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { sharedNow } from '@/core/http';
import { useOneAtATime, withinTenSeconds } from '@/core/query';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { slotInstant } from '@/features/appointment-summary';
import { findMade, hasOpenRequest, isReplacedThere, type Booking, type BookingOutcome } from '@/features/booking-core';
import { refreshSchedules } from '@/features/schedules';
import { holdPress } from '@/navigation/place';

import {
  isSameAppointment,
  isSameChoice,
  useBookingOperations,
  useSource,
  useSteps,
  type BookingState,
} from '../../flow';
import { logConfirmed, logMade } from './events';

/** What stands between the review and the appointment. */
export type Trouble =
  | Exclude<BookingOutcome, { type: 'booked' | 'outdated' }>
  | { type: 'waitingRequest' }
  /**
   * What was sent before, and is not what the member wants now, has become an appointment. One of the same at another hour
   * gives way to this one.
   */
  | { type: 'otherMade'; made: Booking; givesWay: boolean }
  /** The appointment to be replaced is gone: this is a new one by now. */
  | { type: 'nothingToReplace' };

/** The review may stay open for long. An hour is over once it is in the member's zone and in that of Brasília. */
function isOver({ schedulingType, scheduleData: { professional } }: Booking) {
  const { date = '', hour = '' } = professional ?? {};
  return [schedulingType, 'TELECONSULTATION' as const].every(
    (type) => slotInstant(type, date, hour).getTime() < sharedNow(),
  );
}

/**
 * Makes the appointment, once. When no clear answer comes, the member's appointments tell what became of it; nothing more is
 * sent before they do.
 */
export function useSending() {
  const { endWith } = useSteps();
  const { now, finish, leaveUnclear, forgetUnclear, replaceAppointment, keepAppointment, countFailedTry } =
    useBookingOperations();
  const source = useSource();
  const { run: alone, isAtWork } = useOneAtATime();
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const [progress, setProgress] = useState<'asking' | 'sending'>();
  const [trouble, setTrouble] = useState<Trouble>();

  /** What was sent before, if it has become an appointment. */
  async function findUnclear({ unclear }: BookingState) {
    const booked = unclear && (await findMade(unclear));
    return booked ? { booked, made: unclear } : null;
  }
  const isAsWanted = ({ made }: { made: Booking }) => isSameAppointment(made.scheduleData, now().scheduleData);

  /** Until it is sent, it can be left: `isHere` tells whether the member still waits for it. */
  async function attempt(knowsOfRequest: boolean, isHere: () => boolean): Promise<Trouble | undefined> {
    const earlier = await findUnclear(now()).catch(() => 'unknown' as const);
    if (!isHere()) return undefined;
    if (earlier === 'unknown') return { type: earlier };
    if (earlier && isAsWanted(earlier)) return end(earlier.booked, earlier.made);
    if (earlier) {
      forgetUnclear();
      void refreshSchedules();
      const { booked, made } = earlier;
      const givesWay = booked.codeSchedule !== undefined && isSameChoice(made.scheduleData, now().scheduleData);
      if (givesWay) replaceAppointment({ codeSchedule: booked.codeSchedule });
      return { type: 'otherMade', made, givesWay };
    }
    const asksForRequest = now().flow.rules.asksForRequest && !knowsOfRequest;
    const hasRequest = asksForRequest && (await hasOpenRequest(now()));
    if (!isHere()) return undefined;
    if (hasRequest) return { type: 'waitingRequest' };

    if (isOver(now())) {
      countFailedTry();
      return { type: 'unavailableTime' };
    }
    setProgress('sending');
    const outcome = await source.send(now());
    if (outcome.type === 'booked') return end(outcome.booked);
    if (outcome.type === 'outdated') return undefined;
    countFailedTry();
    if (outcome.type === 'unknown' || outcome.type === 'failed') {
      leaveUnclear();
      if (!isOpen.current) void refreshSchedules();
      const found = await withinTenSeconds(findUnclear(now())).catch(SendError);
      if (found) return end(found.booked, found.made);
      if (found === undefined) return { type: 'unknown' };
      leaveUnclear(outcome.type === 'failed');
    }
    // It may have been cancelled meanwhile, or its hour has passed.
    const isReschedule = now().scheduleData.codeSchedule !== undefined && outcome.type !== 'unknown';
    if (!isReschedule || (await withinTenSeconds(isReplacedThere(now())).catch(() => true))) return outcome;
    keepAppointment();
    return { type: 'nothingToReplace' };
  }

  function end(...made: Parameters<typeof finish>): undefined {
    finish(...made);
    logMade(now());
    void refreshSchedules();
    // No step before it can be reached again. Whoever has left finds it among their appointments.
    if (isOpen.current) endWith('confirmation');
  }

  const run = (work: (isHere: () => boolean) => Promise<void>) =>
    alone(() => {
      setProgress('asking');
      return work(holdPress()).finally(() => setProgress(undefined));
    });

  const send = (knowsOfRequest = false) =>
    run(async (isHere) => {
      setTrouble(undefined);
      const isSamePerson = person.hold();
      try {
        const found = await attempt(knowsOfRequest, isHere);
        if (isSamePerson()) setTrouble(found);
      } catch (error) {
        // A question that comes before sending brought no answer.
        SendError(error);
        if (isHere()) showUnexpectedError(() => send(knowsOfRequest));
      }
    });

  // The member may have seen among their appointments what was made without an answer.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !now().unclear) return;
    void run(async (isHere) => {
      const found = await withinTenSeconds(findUnclear(now())).catch(SendError);
      if (found && isAsWanted(found) && isHere()) end(found.booked, found.made);
    });
    // oxlint-disable-next-line react/exhaustive-deps -- only coming back is a reason to look
  }, [isFocused]);

  return {
    /** While it is only asked what comes before, the member may still leave; what is being sent holds them. */
    progress,
    send: () => {
      if (!isAtWork()) logConfirmed(now());
      void send();
    },
    /** All the same, although a request waits for the same specialty. */
    sendAnyway: () => void send(true),
    trouble,
    close: () => setTrouble(undefined),
  };
}
