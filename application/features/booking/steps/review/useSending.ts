import { useRef, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { findMade, hasOpenRequest, type BookingOutcome } from '@/features/booking-core';
import { refreshHomeDetails } from '@/features/home-data';

import { useBookingOperations, useSource, useSteps, type BookingState } from '../../flow';
import { logConfirmed, logMade } from './events';

/** What stands between the review and the appointment. */
export type Trouble = Exclude<BookingOutcome, { type: 'booked' | 'outdated' }> | { type: 'waitingRequest' };

/**
 * Makes the appointment, once. When no clear answer comes, the member's appointments tell what became of it; nothing more is
 * sent before they do.
 */
export function useSending() {
  const { endWith } = useSteps();
  const { now, finish, leaveUnclear, countFailedTry } = useBookingOperations();
  const source = useSource();
  const isBusy = useRef(false);
  const [isSending, setIsSending] = useState(false);
  const [trouble, setTrouble] = useState<Trouble>();

  /** What was sent before, if it has become an appointment. */
  async function findUnclear({ unclear, ...booking }: BookingState) {
    const booked = unclear && (await findMade({ ...booking, scheduleData: unclear }));
    return booked && { booked, scheduleData: unclear };
  }

  async function attempt(knowsOfRequest: boolean): Promise<Trouble | undefined> {
    const earlier = await findUnclear(now()).catch(() => 'unknown' as const);
    if (earlier === 'unknown') return { type: earlier };
    if (earlier) return end(earlier.booked, earlier.scheduleData);
    const asksForRequest = now().flow.rules.asksForRequest && !knowsOfRequest;
    if (asksForRequest && (await hasOpenRequest(now()))) return { type: 'waitingRequest' };

    const outcome = await source.send(now());
    if (outcome.type === 'booked') return end(outcome.booked);
    if (outcome.type === 'outdated') return undefined;
    countFailedTry();
    if (outcome.type !== 'unknown' && outcome.type !== 'failed') return outcome;
    leaveUnclear();
    const made = await findUnclear(now()).catch(SendError);
    return made ? end(made.booked, made.scheduleData) : outcome;
  }

  function end(...made: Parameters<typeof finish>): undefined {
    finish(...made);
    logMade(now());
    void refreshHomeDetails();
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
