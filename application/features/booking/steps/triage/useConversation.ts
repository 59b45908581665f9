import { useEffect, useRef, useState } from 'react';

import { SendError } from '@/core/reporting';
import { BookingRequestError, type BookedAppointment } from '@/features/booking-core';

import type { Answer, BotLine, Line, Script, Turn } from './script';
import { useSteps } from '../../flow';
import { useEnds, type Arrival } from './useEnds';

/** Milliseconds between two messages, so that the member can read along. */
const PAUSE = 500;

/**
 * Leads a conversation by a script, and opens the step to which it leads. If the member leaves, the conversation stops.
 */
export function useConversation(script: Script) {
  const prepare = useEnds();
  const { back } = useSteps();
  const [lines, setLines] = useState<Line[]>(script.greeting);
  const [isTyping, setIsTyping] = useState(false);
  /** Whether the back end is asked what follows. */
  const [isPreparing, setIsPreparing] = useState(false);
  /** The appointment that this booking would replace, if the member has one. */
  const [offer, setOffer] = useState<{ appointment: BookedAppointment; replace: Arrival['go'] }>();
  /** Opens the next step. The component calls it, and waits with that while the member is asked whether to leave. */
  const [moveOn, setMoveOn] = useState<() => void>();
  const isBusy = useRef(false);
  const isOver = useRef(false);
  const latest = useRef(script.begin);

  const pause = (time: number) =>
    new Promise<void>((resolve) => setTimeout(() => (isOver.current ? undefined : resolve()), time));
  const say = (line: Line) => setLines((all) => [...all, line]);

  async function speak(messages: BotLine[]) {
    for (const [index, message] of messages.entries()) {
      if (index > 0) await pause(PAUSE);
      say(message);
    }
  }

  async function reach(end: NonNullable<Turn['end']>) {
    setIsPreparing(true);
    const { go, booked } = await prepare(end);
    setIsPreparing(false);
    if (isOver.current) return;
    if (end.type === 'leave') return void go();
    if (booked) return setOffer({ appointment: booked, replace: go });
    if (end.type === 'book' && end.answer) say({ from: 'member', text: end.answer });
    if (end.closing) {
      await pause(PAUSE);
      say({ from: 'bot', text: end.closing });
    }
    setIsTyping(false);
    await pause(script.patience);
    // Opening the online chat takes a request, which may fail like the others.
    const callSupport = async (): Promise<Turn> => {
      await go();
      return { says: [] };
    };
    setMoveOn(() => () => {
      setMoveOn(undefined);
      void (end.type === 'support' ? take(callSupport) : go());
    });
  }

  async function take(work: () => Promise<Turn>) {
    isBusy.current = true;
    latest.current = work;
    setIsTyping(true);
    try {
      const { says, end } = await work();
      if (isOver.current) return;
      await speak(says);
      // If the next step can't be opened, another try only repeats that, and doesn't send the member's answer again.
      latest.current = end ? () => Promise.resolve({ says: [], end }) : script.begin;
      if (end) await reach(end);
    } catch (error) {
      if (!(error instanceof BookingRequestError)) SendError(error);
      say(script.failure);
    }
    isBusy.current = false;
    setIsTyping(false);
  }

  const begin = useRef(() => take(script.begin));
  useEffect(() => {
    isOver.current = false;
    void begin.current();
    return () => {
      isOver.current = true;
    };
  }, []);

  return {
    lines,
    isTyping: isTyping && !isPreparing,
    isPreparing,
    offer,
    moveOn,
    answer: (given: Answer) => {
      if (isBusy.current) return;
      if (given.act === 'leave') return back();
      script.log(given, lines);
      if (given.act === 'none') return;
      if (given.act !== 'book') say({ from: 'member', text: given.label });
      const reply = () => script.reply(given);
      const work = { retry: latest.current, restart: script.begin, say: reply, book: reply };
      void take(work[given.act]);
    },
    replace: () => {
      setOffer(undefined);
      void offer?.replace();
    },
    /** The member keeps their appointment and can answer the last question again. */
    refuseOffer: () => setOffer(undefined),
  };
}
