import { useRef, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { slotInstant } from '@/features/appointment-summary';
import { findMade, hasOpenRequest, isReplacedThere, type Booking, type BookingOutcome } from '@/features/booking-core';
import { refreshSchedules } from '@/features/schedules';

import { isSameChoice, useBookingOperations, useSource, useSteps, type BookingState } from '../../flow';
import { logConfirmed, logMade } from './events';

/** What stands between the review and the appointment. */
export type Trouble =
  | Exclude<BookingOutcome, { type: 'booked' | 'outdated' }>
  | { type: 'waitingRequest' }
  /** What was sent before, and is not what the member wants now, has become an appointment. */
  | { type: 'otherMade'; made: Booking }
  /** The appointment to be replaced is gone: this is a new one by now. */
  | { type: 'nothingToReplace' };

/** The review may stay open for long. An hour is over once it is by the member's clock and by that of Brasília. */
function isOver({ schedulingType, scheduleData: { professional } }: Booking) {
  const { date = '', hour = '' } = professional ?? {};
  return [schedulingType, 'TELECONSULTATION' as const].every(
    (type) => slotInstant(type, date, hour).getTime() < Date.now(),
  );
}

/**
 * Makes the appointment, once. When no clear answer comes, the member's appointments tell what became of it; nothing more is
 * sent before they do.
 */
export function useSending() {
  const { endWith } = useSteps();
  const { now, finish, leaveUnclear, forgetUnclear, keepAppointment, countFailedTry } = useBookingOperations();
  const source = useSource();
  const isBusy = useRef(false);
  const [isSending, setIsSending] = useState(false);
  const [trouble, setTrouble] = useState<Trouble>();

  /** What was sent before, if it has become an appointment. */
  async function findUnclear({ unclear }: BookingState) {
    const booked = unclear && (await findMade(unclear));
    return booked && { booked, made: unclear };
  }

  async function attempt(knowsOfRequest: boolean): Promise<Trouble | undefined> {
    const earlier = await findUnclear(now()).catch(() => 'unknown' as const);
    if (earlier === 'unknown') return { type: earlier };
    if (earlier && isSameChoice(earlier.made.scheduleData, now().scheduleData))
      return end(earlier.booked, earlier.made);
    if (earlier) {
      forgetUnclear();
      void refreshSchedules();
      return { type: 'otherMade', made: earlier.made };
    }
    const asksForRequest = now().flow.rules.asksForRequest && !knowsOfRequest;
    if (asksForRequest && (await hasOpenRequest(now()))) return { type: 'waitingRequest' };

    if (isOver(now())) {
      countFailedTry();
      return { type: 'unavailableTime' };
    }
    const outcome = await source.send(now());
    if (outcome.type === 'booked') return end(outcome.booked);
    if (outcome.type === 'outdated') return undefined;
    countFailedTry();
    if (outcome.type === 'unknown' || outcome.type === 'failed') {
      leaveUnclear();
      const found = await findUnclear(now()).catch(SendError);
      if (found) return end(found.booked, found.made);
    }
    // It may have been cancelled meanwhile, or its hour has passed.
    const isMove = now().scheduleData.codeSchedule !== undefined && outcome.type !== 'unknown';
    if (!isMove || (await isReplacedThere(now()).catch(() => true))) return outcome;
    keepAppointment();
    return { type: 'nothingToReplace' };
  }

  function end(...made: Parameters<typeof finish>): undefined {
    finish(...made);
    logMade(now());
    void refreshSchedules();
    // No step before it can be reached again.
    endWith('confirmation');
  }

  async function send(knowsOfRequest = false) {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsSending(true);
    setTrouble(undefined);
    const isSamePerson = person.hold();
    try {
      const found = await attempt(knowsOfRequest);
      if (isSamePerson()) setTrouble(found);
    } catch (error) {
      // A question that comes before sending brought no answer.
      SendError(error);
      if (isSamePerson()) showUnexpectedError(() => send(knowsOfRequest));
    } finally {
      isBusy.current = false;
      setIsSending(false);
    }
  }

  return {
    isSending,
    send: () => {
      if (!isBusy.current) logConfirmed(now());
      void send();
    },
    /** All the same, although a request waits for the same specialty. */
    sendAnyway: () => void send(true),
    trouble,
    close: () => setTrouble(undefined),
  };
}
