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
  /** For an answer that doesn't name the protocol. */
  knownNumber?: () => string;
  onDone?: (protocolNumber: string) => void;
  /** An answer without the protocol's number leaves it open whether it is done. */
  needsNumber?: boolean;
}

/** Sends what a flow has put together. That may be repeated: the back end closes a protocol once. */
export function useFinish({ send, knownNumber, onDone, needsNumber = false }: Finish) {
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
    const told = failure ? undefined : numberIn(answer.body);
    // So does another good answer than a 200, and one that holds a refusal.
    const isDone = answer.statusCode === HttpStatusCode.ok && !refusalIn(answer.body) && (told || !needsNumber);
    isUnsure.current ||= !isDone && (!failure || failure === 'noAnswer');
    if (!isDone) return setTrouble(isUnsure.current ? 'unconfirmed' : 'failed');
    const number = told ?? knownNumber?.() ?? '';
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
