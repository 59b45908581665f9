import { useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { useOneAtATime, withinTenSeconds } from '@/core/query';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { aside } from '@/core/utils';
import { findMade, hasOpenRequest, type Booked, type BookingOutcome } from '@/features/booking-core';
import { refreshSchedules } from '@/features/schedules';
import { holdPress } from '@/navigation/place';

import { isSameAppointment, useBooking, useBookingOperations, useSource, type BookingState } from '../../flow';
import { logConfirmed, logMade } from './events';

/** Why there is no appointment yet. A dialog tells the member. */
export type Trouble = Exclude<BookingOutcome, { type: 'booked' | 'outdated' }> | { type: 'waitingRequest' };

/** Whether only the app's error dialog tells of it, in flows that have none of their own. */
const isUnexplained = (trouble?: Trouble) =>
  trouble?.type === 'failed' || (trouble?.type === 'refused' && !trouble.reason);

/**
 * Sends the booking once. If there is no clear answer, the list of the member's appointments shows what became of it.
 * Before another try they are looked through again. If nobody can tell even then, the member decides: they have read
 * that there may be an appointment. As long as one booking is on its way, no other can be sent in this flow.
 */
export function useSending() {
  const { now, finish, leaveUnclear, setSending } = useBookingOperations();
  const isSending = useBooking((booking) => booking.isSending === true);
  const source = useSource();
  const { run } = useOneAtATime();
  const [isAsking, setIsAsking] = useState(false);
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
    if (earlier) return end(now(), earlier);
    const asksForRequest = now().flow.rules.asksForRequest && !knowsOfRequest;
    const hasRequest = asksForRequest && (await hasOpenRequest(now()));
    if (!isHere()) return undefined;
    if (hasRequest) return { type: 'waitingRequest' };

    const booking = now();
    const wasUnclear = isUnclear();
    setSending(true);
    logConfirmed(booking);
    const outcome = await source.send(booking);
    if (outcome.type === 'booked') return end(booking, outcome.booked);
    if (outcome.type === 'outdated') return undefined;
    const hasFailed = outcome.type === 'unknown' || outcome.type === 'failed';
    if (hasFailed) leaveUnclear(booking.scheduleData);
    // Even a refusal may mean that the hour is taken by their own booking.
    if (!hasFailed && !wasUnclear) return outcome;
    try {
      const made = await withinTenSeconds(findMade(booking));
      return made ? end(booking, made) : outcome;
    } catch (error) {
      SendError(error);
      return { type: 'unknown' };
    } finally {
      void refreshSchedules();
    }
  }

  /** Now the flow opens the confirmation. If the member has left it, they find the appointment in their list. */
  function end(sent: BookingState, booked: Booked): undefined {
    finish(sent, booked);
    logMade(sent);
    void refreshSchedules();
  }

  const send = (knowsOfRequest = false) =>
    run(async () => {
      setTrouble(undefined);
      setIsAsking(true);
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
        setIsAsking(false);
        if (isSamePerson()) setSending(false);
      }
    });

  return {
    isSending,
    /** Something is looked up before the booking is sent. Whoever leaves now doesn't book. */
    isAsking: isAsking && !isSending,
    send: () => void send(),
    /** Sends the booking although the member is already waiting to be called for the same specialty. */
    sendAnyway: () => void send(true),
    trouble,
    close: () => setTrouble(undefined),
  };
}
