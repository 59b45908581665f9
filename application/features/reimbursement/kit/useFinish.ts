import { useRef, useState } from 'react';

import { object, optional, text } from '@/core/fields';
import { badStatusOf, isRefusal, refusalIn, type HttpResponse } from '@/core/http';
import { useOneAtATime } from '@/core/query';
import { HttpStatusCode } from '@/core/vocabulary';

import { createdIn } from './createdProtocol';

const finished = object({ content: object({ protocol: optional(text) }) });

function numberIn(body: unknown) {
  try {
    return finished.read(body, 'protocol').content.protocol;
  } catch {
    return undefined;
  }
}

/** What keeps the back end from holding what the review shows; `elsewhere`: the member was led to what is missing. */
export type Obstacle = 'refused' | 'failed' | 'elsewhere';

/** What an answer to such a change keeps back; nothing when it is good. */
export const obstacleIn = (answer: HttpResponse): Obstacle | undefined =>
  badStatusOf(answer) === 'refused' ? 'refused' : badStatusOf(answer) || !createdIn(answer.body) ? 'failed' : undefined;

interface Finish {
  /** Brings the back end to what the review shows. */
  prepare?: () => Promise<Obstacle | undefined> | undefined;
  /** Nothing while there is nothing to send. */
  send: () => Promise<HttpResponse | undefined>;
  /** What it is known by from then on; where that is not known, the answer has to tell. */
  knownNumber: () => string | undefined;
  onDone?: (protocolNumber: string) => void;
}

/** Sends what a flow has put together. That may be repeated: the back end closes a protocol once. */
export function useFinish({ prepare, send, knownNumber, onDone }: Finish) {
  const { run, isBusy, isAtWork } = useOneAtATime();
  const [trouble, setTrouble] = useState<'failed' | 'unconfirmed'>();
  /** It may be closed already, whatever later answers say. */
  const mayBeClosed = useRef(false);
  /** The member knows that. */
  const [isUnconfirmed, setIsUnconfirmed] = useState(false);
  const [protocolNumber, setProtocolNumber] = useState<string>();
  const [isAsBefore, setIsAsBefore] = useState(false);
  const fail = (isUnsure = isUnconfirmed) => {
    setIsUnconfirmed(isUnsure);
    setTrouble(isUnsure ? 'unconfirmed' : 'failed');
  };
  const finish = async () => {
    const sent = await run(async () => {
      setTrouble(undefined);
      const obstacle = await prepare?.();
      // If the protocol was closed without a good answer, the back end refuses changes and still accepts another finish.
      const isStopped = obstacle && !(mayBeClosed.current && obstacle === 'refused');
      return { obstacle, isStopped, answer: isStopped ? undefined : await send() };
    });
    if (!sent) return undefined;
    const { obstacle, isStopped, answer } = sent;
    if (isStopped) return obstacle === 'elsewhere' ? undefined : fail();
    if (!answer) return undefined;
    const failure = badStatusOf(answer);
    const isGood = answer.statusCode === HttpStatusCode.ok && !refusalIn(answer.body);
    const number = isGood ? (knownNumber() ?? numberIn(answer.body)) : undefined;
    if (number === undefined) {
      mayBeClosed.current ||= !isRefusal(answer);
      // Another good answer proves nothing.
      return fail(isUnconfirmed || !failure || failure === 'noAnswer');
    }
    setProtocolNumber(number);
    setIsAsBefore(obstacle === 'refused');
    return onDone?.(number);
  };
  return {
    finish,
    isSending: isBusy,
    trouble,
    fail: () => fail(),
    forgetTrouble: () => setTrouble(undefined),
    /** For all ways to change what was put together: while it is sent, and once it may be closed, nothing can be changed. */
    unlessClosed:
      <Details extends unknown[]>(change: (...details: Details) => void) =>
      (...details: Details) => {
        if (mayBeClosed.current) fail(true);
        else if (!isAtWork()) change(...details);
      },
    /** With it all is done. */
    protocolNumber,
    /** It had gone out before the back end could be brought to what the review shows. */
    isAsBefore,
  };
}

export type Finishing = ReturnType<typeof useFinish>;
