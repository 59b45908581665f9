import { useEffect, useEffectEvent } from 'react';

import { showUnexpectedError } from '@/core/feedback';

class UnexpectedAnswer extends Error {}

/** A refusal is told on the screen alone, everything else by the app-wide dialog too. */
export function failureFor(statusCode: number): Error {
  return [400, 401, 422].includes(statusCode)
    ? new Error(`Request failed with status: ${statusCode}`)
    : new UnexpectedAnswer('Unexpected error occurred');
}

/** Opens the dialog once, after the last try of a query. */
export function useUnexpectedDialog(error: Error | null, retry: () => void): void {
  const tell = useEffectEvent(() => showUnexpectedError(retry));
  useEffect(() => {
    if (error instanceof UnexpectedAnswer) tell();
  }, [error]);
}
