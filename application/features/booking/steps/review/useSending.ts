import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { sharedNow } from '@/core/http';
import { useOneAtATime, withinTenSeconds } from '@/core/query';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { aside } from '@/core/utils';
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

/** Why there is no appointment yet. A dialog tells the member. */
export type Trouble =
  | Exclude<BookingOutcome, { type: 'booked' | 'outdated' }>
  | { type: 'waitingRequest' }
  /**
   * An earlier booking got no clear answer, and has become an appointment that differs from what the member wants now.
   * With `givesWay` it is for the same specialty or exam, so the new one will replace it.
   */
  | { type: 'otherMade'; made: Booking; givesWay: boolean }
  /** The appointment that this one should replace is gone. The member can still book this one, as a new appointment. */
  | { type: 'nothingToReplace' };

/**
 * Whether the chosen hour has passed while the review was open. If the phone and Brasília are in different time zones,
 * it has to be over in both.
 */
function isOver({ schedulingType, scheduleData: { professional } }: Booking) {
  const { date = '', hour = '' } = professional ?? {};
  return [schedulingType, 'TELECONSULTATION' as const].every(
    (type) => slotInstant(type, date, hour).getTime() < sharedNow(),
  );
}

/**
 * Sends the booking once. If there is no clear answer, the list of the member's appointments shows what became of it.
 * Before another try they are looked through again. If nobody can tell even then, the member decides: they have read
 * that there may be an appointment.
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

  /** Returns the earlier booking that got no clear answer, if it has become an appointment. */
  async function findUnclear({ unclear }: BookingState) {
    const booked = unclear && (await findMade(unclear));
    return booked ? { booked, made: unclear } : null;
  }
  const isAsWanted = ({ made }: { made: Booking }) => isSameAppointment(made.scheduleData, now().scheduleData);

  /**
   * Returns why there is no appointment, if there is a reason to tell. Until the booking is sent, the member can leave:
   * then `isHere` returns false, and nothing is sent.
   */
  async function attempt(knowsOfRequest: boolean, isHere: () => boolean): Promise<Trouble | undefined> {
    const earlier = await aside(findUnclear(now()));
    if (!isHere()) return undefined;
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
    const { unclear, scheduleData } = now();
    // The hour may be taken by their own booking, which got no answer.
    const mayBeTheirs =
      outcome.type === 'unavailableTime' && unclear && isSameAppointment(unclear.scheduleData, scheduleData);
    if (outcome.type === 'unknown' || outcome.type === 'failed' || mayBeTheirs) {
      leaveUnclear();
      if (!isOpen.current) void refreshSchedules();
      const found = await withinTenSeconds(findUnclear(now())).catch(SendError);
      if (found) return end(found.booked, found.made);
      if (found === undefined) return { type: 'unknown' };
      if (outcome.type !== 'unknown') forgetUnclear();
    }
    // The appointment that this one should replace may have been cancelled in the meantime, or its hour may have
    // passed.
    const isReschedule = now().scheduleData.codeSchedule !== undefined && outcome.type !== 'unknown';
    if (!isReschedule || (await withinTenSeconds(isReplacedThere(now())).catch(() => true))) return outcome;
    keepAppointment();
    return { type: 'nothingToReplace' };
  }

  function end(...made: Parameters<typeof finish>): undefined {
    finish(...made);
    logMade(now());
    void refreshSchedules();
    // From the confirmation nobody can go back to an earlier step. If the member has left the flow, they find the
    // appointment in their list.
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
        // One of the requests before the booking has failed, so nothing was sent.
        SendError(error);
        if (isHere()) showUnexpectedError();
      }
    });

  // The member may come back from the list of their appointments. If the earlier booking is there, this step has
  // nothing left to send.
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
    /** While it is "asking", nothing has been sent and the member can leave. While it is "sending", they can't. */
    progress,
    send: () => {
      if (!isAtWork()) logConfirmed(now());
      void send();
    },
    /** Sends the booking although the member is already waiting to be called for the same specialty. */
    sendAnyway: () => void send(true),
    trouble,
    close: () => setTrouble(undefined),
  };
}
