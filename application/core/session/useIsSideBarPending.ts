import { loadingStatesEnum } from '@/core/vocabulary';

import { useAuth } from './AuthContext';

/** Whether the side bar is still loading, and none is stored on the phone that could be shown meanwhile. */
export function useIsSideBarPending(): boolean {
  const { infosBeneficiary, loading, sideBarState } = useAuth();
  return infosBeneficiary === undefined && [loading, sideBarState].includes(loadingStatesEnum.PENDING);
}
