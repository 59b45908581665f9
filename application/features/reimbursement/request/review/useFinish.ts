import { useRef, useState } from 'react';

import { object, optional, text } from '@/core/fields';
import { failureOf } from '@/core/http';

import { reimbursementService } from '../../kit/ReimbursementService';
import { protocolOf, useRequestOperations } from '../store';

const finished = object({ content: object({ protocol: optional(text) }) });

function numberIn(body: unknown) {
  try {
    return finished.read(body, 'protocol').content.protocol;
  } catch {
    return undefined;
  }
}

/** Sends the protocol. That may be repeated: the back end closes it once. */
export function useFinish() {
  const { now } = useRequestOperations();
  const isBusy = useRef(false);
  const [isSending, setIsSending] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [protocolNumber, setProtocolNumber] = useState<string>();
  const finish = async () => {
    const created = protocolOf(now());
    if (!created || isBusy.current) return;
    isBusy.current = true;
    setHasFailed(false);
    setIsSending(true);
    const answer = await reimbursementService().patchCompleteRequest(created);
    isBusy.current = false;
    setIsSending(false);
    if (failureOf(answer)) setHasFailed(true);
    else setProtocolNumber(numberIn(answer.body) ?? String(created.protocol));
  };
  /** With a number it is done. */
  return { finish, isSending, hasFailed, forgetFailure: () => setHasFailed(false), protocolNumber };
}
