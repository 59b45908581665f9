import { useMemo } from 'react';

import type { Beneficiary } from '@/core/database';
import { useRequestState } from '@/core/query';
import { SendError } from '@/core/reporting';
import { BeneficiaryHttpService } from '@/core/services';
import { BeneficiaryOfflineService } from '@/core/storage';

import type { ListedPlan } from './types';

/** An answer without its list is a failure, never an empty list. */
async function listed<One>(answer: Promise<One[] | undefined>): Promise<One[]> {
  const list = await answer;
  if (!list) throw new Error('The back end gave no list.');
  return list;
}

async function fetchPlans(): Promise<ListedPlan[]> {
  const service = new BeneficiaryHttpService();
  const plans = await listed(service.getAllPlans());
  return Promise.all(
    plans.map(async (plan) => {
      const people = await listed(service.getAllBeneficiaries(plan));
      return { ...plan, beneficiariesCount: new Set(people.map(({ cdUsuarioC }) => cdUsuarioC)).size };
    }),
  );
}

/** Loads plans and beneficiaries for one screen, from the back end or from the device; the session stays as it is. */
export function usePlanBeneficiary() {
  const [loadingState, follow] = useRequestState();

  const operations = useMemo(() => {
    const offline = new BeneficiaryOfflineService();
    return {
      getPlans: () => follow(fetchPlans).catch((error: unknown) => void SendError(error)),
      getPlansOffline: () => follow((): Promise<ListedPlan[]> => offline.getAllPlans()),
      getBeneficiaries: (nuContrato: string) =>
        follow(() => listed(new BeneficiaryHttpService().getAllBeneficiaries({ nuContrato }))),
      getBeneficiariesOffline: (nuContrato: string) =>
        follow((): Promise<Beneficiary[]> => offline.getByNuContratoBeneficiaries(nuContrato)),
      saveBeneficiariesDB: (beneficiaries: Beneficiary[]) =>
        new BeneficiaryHttpService().saveBeneficiariesDB(beneficiaries),
    };
  }, [follow]);

  return { loadingState, ...operations };
}
