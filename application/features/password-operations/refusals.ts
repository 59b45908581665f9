import { useRef } from 'react';

import { badStatusOf, isRefusal, wordsIn, type HttpResponse } from '@/core/http';
import { refused, unexpected } from '@/core/query';
import { t, type TextKey } from '@/core/translations';

export interface Refusal {
  detail?: unknown;
}

type Answer = HttpResponse<Refusal | undefined>;

/** What the back end says to the member, for the operations that may also refuse with a plain sentence. */
export const detailOf = ({ body }: Answer, otherwise: TextKey) => wordsIn(body) ?? t(otherwise);

const unconfirmed = () => t('CREDENTIALS.PASSWORD_UNCONFIRMED');
/** The new password may hold: whoever reads this tries to sign in. */
export const isUnconfirmed = (message?: string) => message?.endsWith(unconfirmed()) ?? false;

/**
 * For a password that may be set although the answer did not come: nobody can say then that it failed. What the back end
 * refuses afterwards, such as a code that is spent, may be refused because of that first try: the member reads both.
 */
export function useUnconfirmed() {
  const mayBeSet = useRef(false);
  return {
    /** `result` says that nothing has changed: nobody can say so after a lost answer. */
    refusal: <Result>(reason: string, result?: Result) =>
      mayBeSet.current ? refused(`${reason}\n${unconfirmed()}`) : { ...refused(reason), result },
    other: (answer: Answer, otherwise?: TextKey) => {
      mayBeSet.current ||= !isRefusal(answer);
      return badStatusOf(answer) === 'noAnswer' ? refused(unconfirmed()) : unexpected(otherwise && t(otherwise));
    },
  };
}
