import { useCallback } from 'react';

import { useRequestState } from '@/core/query';
import { loadingStatesEnum } from '@/core/vocabulary';

import { isFeatureEnabled } from './isFeatureEnabled';

/** Lookups for handlers; `loading` while one runs. */
export function useFeatureFlag() {
  const [state, follow] = useRequestState();
  const lookUp = useCallback((name: string) => follow(() => isFeatureEnabled(name)), [follow]);
  return { isFeatureEnabled: lookUp, loading: state === loadingStatesEnum.PENDING };
}
