import { useState } from 'react';

import { object, optional, text } from '@/core/fields';
import { badStatusOf, isRefusal, type HttpResponse } from '@/core/http';
import { useOneAtATime } from '@/core/query';
import { HttpStatusCode } from '@/core/vocabulary';

import { createdIn, type CreatedProtocol } from './createdProtocol';
import { useFlowDoubt } from './FlowDoubt';

const finished = object({ content: object({ protocol: optional(text) }) });

function numberIn(body: unknown) {
  try {
    return finished.read(body, 'protocol').content.protocol;
  } catch {
    return undefined;
  }
}

/**
 * Why the back end could not be brought to what the review shows. `elsewhere` means that the member was led to
 * something that is missing.
 */
export type Obstacle = 'refused' | 'failed' | 'elsewhere';

/**
 * Reads the answer to a change of `known` that is sent before the protocol is finished. Undefined if the change was
 * saved.
 */
export function obstacleIn(answer: HttpResponse, known: CreatedProtocol): Obstacle | undefined {
  const failure = badStatusOf(answer);
  if (failure === 'refused') return 'refused';
  return failure || !createdIn(answer.body, known) ? 'failed' : undefined;
}

interface Finish {
  /** Sends all changes that the back end doesn't have yet. */
  prepare?: () => Promise<Obstacle | undefined>;
  /** Sends the request that finishes the protocol. */
  send: () => Promise<HttpResponse>;
  /** The number by which the member will know the protocol. If it isn't known yet, the answer has to contain it. */
  knownNumber: () => string | undefined;
  onDone?: (protocolNumber: string) => void;
  /** Tells the member of a bad status, in place of the dialog. */
  onFailed?: () => void;
}

/**
 * Finishes a protocol with everything that the flow has put together. This may be tried several times, because the back
 * end finishes a protocol only once.
 */
export function useFinish({ prepare, send, knownNumber, onDone, onFailed }: Finish) {
  const { run, isBusy } = useOneAtATime();
  const [mayBeFinished, setMayBeFinished] = useFlowDoubt();
  const [hasFailed, setHasFailed] = useState(false);
  const [protocolNumber, setProtocolNumber] = useState<string>();
  const [isAsBefore, setIsAsBefore] = useState(false);
  const finish = async () => {
    const sent = await run(async () => {
      setHasFailed(false);
      const obstacle = await prepare?.();
      // A protocol that is finished refuses changes, but still accepts another finish.
      const isStopped = obstacle && !(obstacle === 'refused' && mayBeFinished);
      return { obstacle, answer: isStopped ? undefined : await send() };
    });
    if (!sent || sent.obstacle === 'elsewhere') return undefined;
    const { obstacle, answer } = sent;
    const isGood = answer?.statusCode === HttpStatusCode.ok;
    // A good answer without the protocol's number doesn't prove that the protocol is finished.
    const number = isGood ? (knownNumber() ?? numberIn(answer.body)) : undefined;
    if (number === undefined) {
      if (answer && !isRefusal(answer)) setMayBeFinished(true);
      return onFailed && !isGood ? onFailed() : setHasFailed(true);
    }
    setMayBeFinished(false);
    setProtocolNumber(number);
    setIsAsBefore(obstacle === 'refused');
    return onDone?.(number);
  };
  return {
    finish,
    isSending: isBusy,
    hasFailed,
    forgetFailure: () => setHasFailed(false),
    /** Set once the protocol is finished. */
    protocolNumber,
    /** The protocol was finished before the latest changes could be sent. */
    isAsBefore,
  };
}

export type Finishing = ReturnType<typeof useFinish>;
