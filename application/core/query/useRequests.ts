import { useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { asMeant, type HttpResponse } from '@/core/http';
import { loadingStatesEnum } from '@/core/vocabulary';
import { holdPlace } from '@/navigation/place';

interface Outcome<Result> {
  state: loadingStatesEnum;
  result?: Result;
  /** What the screen shows beside its fields. */
  message?: string;
  isUnexpected?: boolean;
}

export const done = <Result>(result: Result): Outcome<Result> => ({ state: loadingStatesEnum.DONE, result });
/** The back end said no, and the member can do something about it. */
export const refused = (message?: string): Outcome<never> => ({ state: loadingStatesEnum.ERROR, message });
/** The app-wide error dialog opens, with or without a message on the screen. */
export const unexpected = (message?: string): Outcome<never> => ({ ...refused(message), isUnexpected: true });

type Reading<Body, Result> = (answer: HttpResponse<Body>) => Outcome<Result>;

/** What each status means for an operation; those without an entry of their own fall under `other`. */
export type Outcomes<Body, Result> = { [status: number]: Reading<Body, Result>; other: Reading<Body, Result> };

const wantsAnotherTry = () =>
  new Promise<boolean>((resolve) => {
    showUnexpectedError(
      () => resolve(true),
      () => resolve(false),
    );
  });

/**
 * The requests of one screen: state and message are those of the request that ended last. With `holdPress` the last press
 * counts: for what opens something.
 */
export function useRequests(hold = holdPlace) {
  const [requestState, setRequestState] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);
  const [errorState, setErrorState] = useState<string>();

  /**
   * Ends once the member has closed the error dialog, if there is one, or with the answer to their other try. Whoever has
   * gone on meanwhile is neither told nor led anywhere: it gives nothing.
   */
  async function ask<Body, Result>(
    request: () => Promise<HttpResponse<Body>>,
    outcomes: Outcomes<Body, Result>,
  ): Promise<Result | undefined> {
    setRequestState(loadingStatesEnum.PENDING);
    setErrorState(undefined);
    const isHere = hold();
    const answer = await request();
    const { state, message, result, isUnexpected } = (outcomes[asMeant(answer).statusCode] ?? outcomes.other)(answer);
    setRequestState(state);
    setErrorState(message);
    if (!isHere()) return undefined;
    if (isUnexpected && (await wantsAnotherTry())) return ask(request, outcomes);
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
