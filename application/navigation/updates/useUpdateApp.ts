import { useCallback } from 'react';

import { isNewerInStore } from '@/core/platform/storeVersion';
import { useRequestState } from '@/core/query';
import { SendError } from '@/core/reporting';

/** Asks the phone's store whether the member needs a newer version. */
export function useUpdateApp() {
  const [loadingState, follow] = useRequestState();

  const checkUpdateNeeded = useCallback(async (): Promise<boolean> => {
    try {
      return await follow(isNewerInStore);
    } catch (error) {
      SendError(error);
      return false;
    }
  }, [follow]);

  return { checkUpdateNeeded, loadingState };
}
