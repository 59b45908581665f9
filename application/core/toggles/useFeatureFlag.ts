import { useCallback } from 'react';

import { useRequestState } from '@/core/query';
import { loadingStatesEnum } from '@/core/vocabulary';

import { isFeatureEnabled } from './isFeatureEnabled';

/** Returns a function that asks for a toggle when a button is pressed. `loading` is true while it does. */
export function useFeatureFlag() {
  const [state, follow] = useRequestState();
  const lookUp = useCallback((name: string) => follow(() => isFeatureEnabled(name)), [follow]);
  return { isFeatureEnabled: lookUp, loading: state === loadingStatesEnum.PENDING };
}
