import { useEffect, useEffectEvent } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { FailedAnswer } from '@/core/http';

/** Opens the dialog once, after the last try of a query. A refusal is told on the screen alone. */
export function useUnexpectedDialog(error: Error | null, retry: () => void): void {
  const tell = useEffectEvent(() => showUnexpectedError(retry));
  useEffect(() => {
    if (error instanceof FailedAnswer && ![400, 401, 422].includes(error.statusCode)) tell();
  }, [error]);
}
