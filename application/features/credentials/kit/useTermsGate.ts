import { useState } from 'react';
import { Keyboard } from 'react-native';

import { showUnexpectedError } from '@/core/feedback';
import { keyValue } from '@/core/platform/keyValue';
import { SendError } from '@/core/reporting';
import { TermsStorage } from '@/features/sign-in';

/**
 * Sends a form only once the terms are accepted on this phone; what was typed waits meanwhile. `onAttempt` is called
 * before and after the question.
 */
export function useTermsGate<Values>(send: (values: Values) => Promise<void>, onAttempt?: () => void) {
  const [waiting, setWaiting] = useState<Values>();
  const [isAsking, setIsAsking] = useState(false);

  const submit = async (values: Values) => {
    onAttempt?.();
    try {
      if (await keyValue.getItem(TermsStorage)) {
        setWaiting(undefined);
        await send(values);
        return;
      }
      setWaiting(values);
      Keyboard.dismiss();
      setIsAsking(true);
    } catch (error) {
      SendError(error);
      showUnexpectedError();
    }
  };

  return {
    submit,
    isAsking,
    close: () => setIsAsking(false),
    accept: () => (waiting === undefined ? undefined : submit(waiting)),
    refuse: () => setWaiting(undefined),
  };
}
