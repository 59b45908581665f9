import { useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import type { HttpResponse } from '@/core/http';
import { loadingStatesEnum } from '@/core/vocabulary';
import { holdPlace } from '@/navigation/place';

interface Outcome<Result> {
  state: loadingStatesEnum;
  result?: Result;
  /** An error message that the screen shows beside its fields. */
  message?: string;
  isUnexpected?: boolean;
}

export const done = <Result>(result: Result): Outcome<Result> => ({ state: loadingStatesEnum.DONE, result });
/** For an answer by which the back end says no, and the member can do something about it. */
export const refused = (message?: string): Outcome<never> => ({ state: loadingStatesEnum.ERROR, message });
/** For a failure that opens the app's error dialog. The screen may show a message too. */
export const unexpected = (message?: string): Outcome<never> => ({ ...refused(message), isUnexpected: true });

type Reading<Body, Result> = (answer: HttpResponse<Body>) => Outcome<Result>;

/** For each HTTP status what it means for this operation. `other` is for all statuses without an entry. */
export type Outcomes<Body, Result> = { [status: number]: Reading<Body, Result>; other: Reading<Body, Result> };

/**
 * For the requests of one form: `ask` sends one and reads its answer by a table of statuses. `requestState` and
 * `errorState` belong to the request that ended last. By default a member who stays on the screen gets the result; pass
 * `holdPress` where the result opens something, so that only the last press counts.
 */
export function useRequests(hold = holdPlace) {
  const [requestState, setRequestState] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);
  const [errorState, setErrorState] = useState<string>();

  /** Returns nothing if the member has left the screen meanwhile; then no error dialog opens either. */
  async function ask<Body, Result>(
    request: () => Promise<HttpResponse<Body>>,
    outcomes: Outcomes<Body, Result>,
  ): Promise<Result | undefined> {
    setRequestState(loadingStatesEnum.PENDING);
    setErrorState(undefined);
    const isHere = hold();
    const answer = await request();
    const { state, message, result, isUnexpected } = (outcomes[answer.statusCode] ?? outcomes.other)(answer);
    setRequestState(state);
    setErrorState(message);
    if (!isHere()) return undefined;
    if (isUnexpected) showUnexpectedError();
    return result;
  }

  return {
    requestState,
    isLoading: requestState === loadingStatesEnum.PENDING,
    errorState,
    setErrorState,
    clearErrors: () => setErrorState(undefined),
    ask,
  };
}
