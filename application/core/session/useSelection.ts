import type { Beneficiary, Plan } from '@/core/database';
import type { loadingStatesEnum } from '@/core/vocabulary';

import { useAuth } from './AuthContext';
import { useUserCardOffline } from './offlineCard';

interface Selection {
  selectedPlan?: Plan;
  selectedBeneficiary?: Beneficiary;
  loading: loadingStatesEnum;
  /** Chooses a beneficiary. If that fails, the former choice stays. */
  select(beneficiary: Beneficiary, plan?: Plan): Promise<void>;
}

/**
 * The chosen plan and beneficiary, and the function that changes them: for the whole session, or only for the member
 * card that is shown without a network.
 */
export function useSelection(target: 'session' | 'offlineCard'): Selection {
  const { selectedPlan, selectedBeneficiary, loading, savePlanAndBeneficiarySelected } = useAuth();
  const offline = useUserCardOffline();
  if (target === 'session') {
    return { selectedPlan, selectedBeneficiary, loading, select: savePlanAndBeneficiarySelected };
  }
  return {
    ...offline,
    select: async (beneficiary, plan) => {
      if (plan) offline.updatePlan(plan);
      offline.updateBeneficiary(beneficiary);
    },
  };
}
