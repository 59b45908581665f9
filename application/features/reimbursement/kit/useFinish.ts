import { useRef, useState } from 'react';

import { object, optional, text } from '@/core/fields';
import { failureOf, refusalIn, type HttpResponse } from '@/core/http';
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
  /** Nothing while there is nothing to send. */
  send: () => Promise<HttpResponse> | undefined;
  /** What it is known by from then on; where that is not known, the answer has to tell. */
  knownNumber: () => string | undefined;
  onDone?: (protocolNumber: string) => void;
}

/** Sends what a flow has put together. That may be repeated: the back end closes a protocol once. */
export function useFinish({ send, knownNumber, onDone }: Finish) {
  const isBusy = useRef(false);
  const [isSending, setIsSending] = useState(false);
  const [trouble, setTrouble] = useState<'failed' | 'unconfirmed'>();
  /** It may be closed already, whatever later answers say. */
  const isUnsure = useRef(false);
  const [protocolNumber, setProtocolNumber] = useState<string>();
  const finish = async () => {
    if (isBusy.current) return;
    const sending = send();
    if (!sending) return;
    isBusy.current = true;
    setTrouble(undefined);
    setIsSending(true);
    const answer = await sending;
    isBusy.current = false;
    setIsSending(false);
    const failure = failureOf(answer);
    const isGood = answer.statusCode === HttpStatusCode.ok && !refusalIn(answer.body);
    const number = isGood ? (knownNumber() ?? numberIn(answer.body)) : undefined;
    if (number === undefined) {
      // Another good answer proves nothing.
      isUnsure.current ||= !failure || failure === 'noAnswer';
      return setTrouble(isUnsure.current ? 'unconfirmed' : 'failed');
    }
    setProtocolNumber(number);
    onDone?.(number);
  };
  return {
    finish,
    isSending,
    trouble,
    forgetTrouble: () => setTrouble(undefined),
    /** For all ways to change what was put together: while it is sent, and once it may be closed, nothing can be changed. */
    unlessClosed:
      <Details extends unknown[]>(change: (...details: Details) => void) =>
      (...details: Details) => {
        if (isUnsure.current) setTrouble('unconfirmed');
        else if (!isBusy.current) change(...details);
      },
    /** With it all is done. */
    protocolNumber,
  };
}

export type Finishing = ReturnType<typeof useFinish>;
