import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { FailedAnswer } from '@/core/http';

/**
 * Opens the dialog once, after the last try of a query, over the screen that asked. A refusal is told on the screen alone,
 * and so is what failed after the member had gone on.
 */
export function useUnexpectedDialog(error: Error | null): void {
  const navigation = useContext(NavigationContext);
  const tell = useEffectEvent(() => {
    if (navigation?.isFocused() !== false) showUnexpectedError();
  });
  useEffect(() => {
    if (error instanceof FailedAnswer && ![400, 401, 422].includes(error.statusCode)) tell();
  }, [error]);
}
