import { useState } from 'react';

import { object, optional, text } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { useOneAtATime } from '@/core/query';
import { HttpStatusCode } from '@/core/vocabulary';

const finished = object({ content: object({ protocol: optional(text) }) });

function numberIn(body: unknown) {
  try {
    return finished.read(body, 'protocol').content.protocol;
  } catch {
    return undefined;
  }
}

interface Finish {
  /** Sends the request that finishes the protocol. Returns undefined if the member was led to something that is missing. */
  send: () => Promise<HttpResponse | undefined>;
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
export function useFinish({ send, knownNumber, onDone, onFailed }: Finish) {
  const { run, isBusy } = useOneAtATime();
  const [hasFailed, setHasFailed] = useState(false);
  const [protocolNumber, setProtocolNumber] = useState<string>();
  const finish = async () => {
    setHasFailed(false);
    const answer = await run(send);
    if (!answer) return undefined;
    const isGood = answer.statusCode === HttpStatusCode.ok;
    // A good answer without the protocol's number doesn't prove that the protocol is finished.
    const number = isGood ? (knownNumber() ?? numberIn(answer.body)) : undefined;
    if (number === undefined) return onFailed && !isGood ? onFailed() : setHasFailed(true);
    setProtocolNumber(number);
    return onDone?.(number);
  };
  return {
    finish,
    isSending: isBusy,
    hasFailed,
    forgetFailure: () => setHasFailed(false),
    /** Set once the protocol is finished. */
    protocolNumber,
  };
}

export type Finishing = ReturnType<typeof useFinish>;
