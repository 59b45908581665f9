import { useMemo, useState } from 'react';

import type { Beneficiary } from '@/core/database';
import { SendError } from '@/core/reporting';
import { BeneficiaryHttpService } from '@/core/services';
import { BeneficiaryOfflineService } from '@/core/storage';
import { loadingStatesEnum } from '@/core/vocabulary';

import type { ListedPlan } from './types';

async function fetchPlans(): Promise<ListedPlan[]> {
  const service = new BeneficiaryHttpService();
  const plans = (await service.getAllPlans()) ?? [];
  return Promise.all(
    plans.map(async (plan) => {
      const people = (await service.getAllBeneficiaries(plan)) ?? [];
      return { ...plan, beneficiariesCount: new Set(people.map(({ cdUsuarioC }) => cdUsuarioC)).size };
    }),
  );
}

/** Loads plans and beneficiaries for one screen, from the back end or from the device; the session stays as it is. */
export function usePlanBeneficiary() {
  const [loadingState, setLoadingState] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);

  const operations = useMemo(() => {
    const follow = async <Result>(work: () => Promise<Result>): Promise<Result> => {
      setLoadingState(loadingStatesEnum.PENDING);
      try {
        const result = await work();
        setLoadingState(loadingStatesEnum.DONE);
        return result;
      } catch (error) {
        setLoadingState(loadingStatesEnum.ERROR);
        throw error;
      }
    };
    const offline = new BeneficiaryOfflineService();
    return {
      getPlans: () => follow(fetchPlans).catch((error: unknown) => void SendError(error)),
      getPlansOffline: () => follow((): Promise<ListedPlan[]> => offline.getAllPlans()),
      getBeneficiaries: (nuContrato: string) =>
        follow(async () => (await new BeneficiaryHttpService().getAllBeneficiaries({ nuContrato })) ?? []),
      getBeneficiariesOffline: (nuContrato: string) =>
        follow((): Promise<Beneficiary[]> => offline.getByNuContratoBeneficiaries(nuContrato)),
      saveBeneficiariesDB: (beneficiaries: Beneficiary[]) =>
        new BeneficiaryHttpService().saveBeneficiariesDB(beneficiaries),
    };
  }, []);

  return { loadingState, ...operations };
}
