import { useCallback, useState } from 'react';

import { loadingStatesEnum } from '@/core/vocabulary';

import { isFeatureEnabled } from './isFeatureEnabled';

/** Lookups for handlers; `loading` while one runs. */
export function useFeatureFlag() {
  const [state, setState] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);

  const lookUp = useCallback(async (name: string) => {
    setState(loadingStatesEnum.PENDING);
    const isEnabled = await isFeatureEnabled(name);
    setState(loadingStatesEnum.DONE);
    return isEnabled;
  }, []);

  return { isFeatureEnabled: lookUp, loading: state === loadingStatesEnum.PENDING };
}
