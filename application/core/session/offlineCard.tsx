import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';

import { type Beneficiary, getRealm, type Plan } from '@/core/database';
import { SendError } from '@/core/reporting';
import { BeneficiaryOfflineService } from '@/core/storage';
import { loadingStatesEnum } from '@/core/vocabulary';

interface OfflineCardSelection {
  selectedPlan?: Plan;
  selectedBeneficiary?: Beneficiary;
  updatePlan(plan: Plan): void;
  updateBeneficiary(beneficiary: Beneficiary): void;
  loading: loadingStatesEnum;
}

const Context = createContext({} as OfflineCardSelection);

/**
 * Holds whose member card is shown without a network. At first that is the person who was chosen last; the member can
 * pick others.
 */
export function UserCardOfflineContextProvider({ children }: { children?: ReactNode }) {
  const [selectedPlan, updatePlan] = useState<Plan>();
  const [selectedBeneficiary, updateBeneficiary] = useState<Beneficiary>();
  const [loading, setLoading] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);

  useEffect(() => {
    let isMounted = true;
    const stops: (() => void)[] = [];
    const load = async () => {
      setLoading(loadingStatesEnum.PENDING);
      try {
        const offline = new BeneficiaryOfflineService();
        const beneficiary = await offline.getBySelectedBeneficiaries();
        const plan = await offline.getBySelectedPlans();
        if (beneficiary && plan) {
          updateBeneficiary(beneficiary);
          updatePlan(plan);
        }
        setLoading(loadingStatesEnum.DONE);
      } catch (error) {
        SendError(error);
        setLoading(loadingStatesEnum.ERROR);
      }
    };
    void load();
    getRealm()
      .then((realm) => {
        if (isMounted) stops.push(realm.addListener('Beneficiary', load), realm.addListener('Plan', load));
      })
      .catch(SendError);
    return () => {
      isMounted = false;
      stops.forEach((stop) => stop());
    };
  }, []);

  const value = useMemo(
    () => ({ selectedPlan, selectedBeneficiary, updatePlan, updateBeneficiary, loading }),
    [selectedPlan, selectedBeneficiary, loading],
  );
  return <Context.Provider value={value}>{children}</Context.Provider>;
}

/** Empty outside its provider, which only the member-card screens have. */
export const useUserCardOffline = () => useContext(Context);
