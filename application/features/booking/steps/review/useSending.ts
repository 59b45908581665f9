import { useEffect, useRef, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { useOneAtATime, withinTenSeconds } from '@/core/query';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { aside } from '@/core/utils';
import { findMade, hasOpenRequest, type Booked, type BookingOutcome } from '@/features/booking-core';
import { refreshSchedules } from '@/features/schedules';
import { holdPress } from '@/navigation/place';

import { isSameAppointment, useBookingOperations, useSource, useSteps } from '../../flow';
import { logConfirmed, logMade } from './events';

/** Why there is no appointment yet. A dialog tells the member. */
export type Trouble = Exclude<BookingOutcome, { type: 'booked' | 'outdated' }> | { type: 'waitingRequest' };

/** Whether only the app's error dialog tells of it, in flows that have none of their own. */
const isUnexplained = (trouble?: Trouble) =>
  trouble?.type === 'failed' || (trouble?.type === 'refused' && !trouble.reason);

/**
 * Sends the booking once. If there is no clear answer, the list of the member's appointments shows what became of it.
 * Before another try they are looked through again. If nobody can tell even then, the member decides: they have read
 * that there may be an appointment.
 */
export function useSending() {
  const { endWith } = useSteps();
  const { now, finish, leaveUnclear } = useBookingOperations();
  const source = useSource();
  const { run } = useOneAtATime();
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const [progress, setProgress] = useState<'asking' | 'sending'>();
  const [trouble, setTrouble] = useState<Trouble>();

  /** Whether this very booking was sent before, without a clear answer. */
  const isUnclear = () => {
    const { unclear, scheduleData } = now();
    return unclear !== undefined && isSameAppointment(unclear, scheduleData);
  };

  /**
   * Returns why there is no appointment, if there is a reason to tell. Until the booking is sent, the member can leave:
   * then `isHere` returns false, and nothing is sent.
   */
  async function attempt(knowsOfRequest: boolean, isHere: () => boolean): Promise<Trouble | undefined> {
    const earlier = isUnclear() ? await aside(findMade(now())) : undefined;
    if (!isHere()) return undefined;
    if (earlier) return end(earlier);
    const asksForRequest = now().flow.rules.asksForRequest && !knowsOfRequest;
    const hasRequest = asksForRequest && (await hasOpenRequest(now()));
    if (!isHere()) return undefined;
    if (hasRequest) return { type: 'waitingRequest' };

    setProgress('sending');
    logConfirmed(now());
    const outcome = await source.send(now());
    if (outcome.type === 'booked') return end(outcome.booked);
    if (outcome.type === 'outdated') return undefined;
    if (outcome.type === 'unknown' || outcome.type === 'failed') leaveUnclear();
    // Even a refusal may mean that the hour is taken by their own booking.
    if (!isUnclear()) return outcome;
    try {
      const made = await withinTenSeconds(findMade(now()));
      return made ? end(made) : outcome;
    } catch (error) {
      SendError(error);
      return { type: 'unknown' };
    } finally {
      void refreshSchedules();
    }
  }

  function end(booked: Booked): undefined {
    finish(booked);
    logMade(now());
    void refreshSchedules();
    // From the confirmation nobody can go back to an earlier step. If the member has left the flow, they find the
    // appointment in their list.
    if (isOpen.current) endWith('confirmation');
  }

  const send = (knowsOfRequest = false) =>
    run(async () => {
      setTrouble(undefined);
      setProgress('asking');
      const isHere = holdPress();
      const isSamePerson = person.hold();
      try {
        const found = await attempt(knowsOfRequest, isHere);
        if (!isSamePerson()) return;
        if (isUnexplained(found) && !now().flow.rules.offersRestart) showUnexpectedError();
        else setTrouble(found);
      } catch (error) {
        // One of the requests before the booking has failed, so nothing was sent.
        SendError(error);
        if (isHere()) showUnexpectedError();
      } finally {
        setProgress(undefined);
      }
    });

  return {
    /** While it is "asking", nothing has been sent and the member can leave. While it is "sending", they can't. */
    progress,
    send: () => void send(),
    /** Sends the booking although the member is already waiting to be called for the same specialty. */
    sendAnyway: () => void send(true),
    trouble,
    close: () => setTrouble(undefined),
  };
}
