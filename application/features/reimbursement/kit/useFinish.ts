import { useRef, useState } from 'react';

import { object, optional, text } from '@/core/fields';
import { failureOf, type HttpResponse } from '@/core/http';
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
  /** Another good answer than a 200 leaves it open whether it is done. */
  onlyOk?: boolean;
  /** So does an answer without the protocol's number. */
  needsNumber?: boolean;
}

/** Sends what a flow has put together. That may be repeated: the back end closes a protocol once. */
export function useFinish({ send, knownNumber, onDone, onlyOk = false, needsNumber = false }: Finish) {
  const isBusy = useRef(false);
  const [isSending, setIsSending] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [protocolNumber, setProtocolNumber] = useState<string>();
  const finish = async () => {
    if (isBusy.current) return;
    const sending = send();
    if (!sending) return;
    isBusy.current = true;
    setHasFailed(false);
    setIsSending(true);
    const answer = await sending;
    isBusy.current = false;
    setIsSending(false);
    if (failureOf(answer) || (onlyOk && answer.statusCode !== HttpStatusCode.ok)) return setHasFailed(true);
    const told = numberIn(answer.body);
    if (needsNumber && !told) return setHasFailed(true);
    const number = told ?? knownNumber?.() ?? '';
    setProtocolNumber(number);
    onDone?.(number);
  };
  /** With a number it is done. */
  return { finish, isSending, hasFailed, forgetFailure: () => setHasFailed(false), protocolNumber };
}
