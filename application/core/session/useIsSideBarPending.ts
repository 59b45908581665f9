import { loadingStatesEnum } from '@/core/vocabulary';

import { useAuth } from './AuthContext';

/** Whether the side bar is still on its way, and the phone has kept none to show meanwhile. */
export function useIsSideBarPending(): boolean {
  const { infosBeneficiary, loading, sideBarState } = useAuth();
  return infosBeneficiary === undefined && [loading, sideBarState].includes(loadingStatesEnum.PENDING);
}
