import { useCallback, useRef } from 'react';

import type { Beneficiary, Plan } from '@/core/database';
import { loadingStatesEnum } from '@/core/vocabulary';
import { useLeave } from '@/navigation/place';

import { useAuth } from './AuthContext';
import { useUserCardOffline } from './offlineCard';
import { changeSession } from './store';
import { choice } from './turns';

interface Selection {
  selectedPlan?: Plan;
  selectedBeneficiary?: Beneficiary;
  loading: loadingStatesEnum;
  /** Chooses a beneficiary. If that fails, the former choice stays. Returns false if the member has left meanwhile. */
  select(beneficiary: Beneficiary, plan?: Plan): Promise<boolean>;
}

/**
 * The chosen plan and beneficiary, and the function that changes them: for the whole session, or only for the member
 * card that is shown without a network.
 */
export function useSelection(target: 'session' | 'offlineCard'): Selection {
  const { selectedPlan, selectedBeneficiary, loading, savePlanAndBeneficiarySelected } = useAuth();
  const offline = useUserCardOffline();
  const isLatest = useRef((): boolean => false);
  // A choice ends with its screen: what the member does next is for the former person.
  useLeave(
    useCallback(() => {
      if (!isLatest.current()) return;
      choice.next();
      changeSession({ loading: loadingStatesEnum.DONE });
    }, []),
  );
  const select = useCallback<Selection['select']>(
    (...chosen) => {
      const saving = savePlanAndBeneficiarySelected(...chosen);
      isLatest.current = choice.hold();
      return saving;
    },
    [savePlanAndBeneficiarySelected],
  );
  if (target === 'session') return { selectedPlan, selectedBeneficiary, loading, select };
  return {
    ...offline,
    select: async (beneficiary, plan) => {
      if (plan) offline.updatePlan(plan);
      offline.updateBeneficiary(beneficiary);
      return true;
    },
  };
}
