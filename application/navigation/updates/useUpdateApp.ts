import { useCallback, useState } from 'react';

import { isNewerInStore } from '@/core/platform/storeVersion';
import { SendError } from '@/core/reporting';
import { loadingStatesEnum } from '@/core/vocabulary';

/** Asks the phone's store whether the member needs a newer version. */
export function useUpdateApp() {
  const [loadingState, setLoadingState] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);

  const checkUpdateNeeded = useCallback(async (): Promise<boolean> => {
    setLoadingState(loadingStatesEnum.PENDING);
    try {
      const isNeeded = await isNewerInStore();
      setLoadingState(loadingStatesEnum.DONE);
      return isNeeded;
    } catch (error) {
      setLoadingState(loadingStatesEnum.ERROR);
      SendError(error);
      return false;
    }
  }, []);

  return { checkUpdateNeeded, loadingState };
}
