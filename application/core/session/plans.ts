import type { Beneficiary, Plan } from '@/core/database';
import { isWholeList } from '@/core/fields';
import { SendError } from '@/core/reporting';
import { BeneficiaryHttpService } from '@/core/services';
import { BeneficiaryOfflineService } from '@/core/storage';
import { loadingStatesEnum } from '@/core/vocabulary';

import { showStored } from './chosen';
import { holdAccount, session } from './store';

function firstOfEach(beneficiaries: Beneficiary[], codeOf: (one: Beneficiary) => string | undefined): Beneficiary[] {
  const codes = beneficiaries.map(codeOf);
  return beneficiaries.filter((_, at) => codes.indexOf(codes[at]) === at);
}

let loadedAt = 0;
/** Whether the session's plans came whole within so many milliseconds. */
export const haveJustLoaded = (within: number) => session().plans.length > 0 && Date.now() - loadedAt < within;

/**
 * Fetches and stores the member's plans with everybody on them; the chosen ones go on as they are told now. A plan whose
 * beneficiaries cannot be read is left out: then it gives false.
 */
export async function loadPlans({ isAside = false } = {}): Promise<boolean> {
  const { isSame, change } = holdAccount();
  const service = new BeneficiaryHttpService();
  const options = { isWanted: isSame, isAside };
  const answer = await service.getAllPlansAndSaveDB(options);
  if (!answer) throw new Error('The back end gave no plans.');

  let areAllRead = isWholeList(answer);
  const plans: Plan[] = [];
  const everybody: Beneficiary[] = [];
  const offline = new BeneficiaryOfflineService();
  // Not Promise.allSettled: the phones' own engine may be without it.
  const loading = answer.map(({ nuContrato }) =>
    service.getAllBeneficiariesAndSaveDB({ nuContrato, options }).catch((error: unknown) => {
      // oxlint-disable-next-line no-console
      if (__DEV__ && isSame()) console.warn(`Erro no plano ${nuContrato}: ${error}`);
      return undefined;
    }),
  );
  for (const [at, people] of (await Promise.all(loading)).entries()) {
    if (!people) continue;
    areAllRead &&= isWholeList(people);
    const beneficiariesCount = firstOfEach(people, ({ cdUsuarioC }) => cdUsuarioC).length;
    const plan = { ...answer[at], beneficiariesCount };
    await offline.registerPlan(plan, isSame);
    plans.push(plan);
    everybody.push(...people);
  }
  if (answer.length > 0 && plans.length === 0) throw new Error('No plan could be read.');

  await offline.refreshPlans(
    answer.map((one) => plans.find((plan) => plan.nuContrato === one.nuContrato && plan.beneficiariesCount) ?? one),
    isSame,
  );

  const isWhole = plans.length === answer.length;
  const separateBeneficiaries = firstOfEach(everybody, ({ cdPessoaC, cdUsuarioC }) => cdPessoaC ?? cdUsuarioC);
  change({ plans, separateBeneficiaries, everybody: await offline.getAllBeneficiaries() });
  if (isSame()) await showStored(isWhole && areAllRead ? { plans, everybody } : undefined);
  if (isSame()) loadedAt = isWhole ? Date.now() : 0;
  return isWhole;
}

let ahead: { isSame: () => boolean; isWhole: Promise<boolean> } | undefined;

/** Asks for the plans while the member still reads something else. The next one who wants them all gets this answer. */
export function preparePlans(): void {
  const { isSame } = holdAccount();
  ahead = { isSame, isWhole: loadPlans().catch(() => false) };
}

async function takePrepared(): Promise<boolean> {
  const taken = ahead;
  ahead = undefined;
  return taken?.isSame() ? taken.isWhole : false;
}

/** Whether all of the member's plans could be read. */
export async function getAllPlans(): Promise<boolean> {
  const { change } = holdAccount();
  change({ loading: loadingStatesEnum.PENDING });
  try {
    const isWhole = (await takePrepared()) || (await loadPlans());
    change({ loading: loadingStatesEnum.DONE });
    return isWhole;
  } catch (error) {
    SendError(error);
    change({ loading: loadingStatesEnum.ERROR });
    return false;
  }
}

/** The beneficiaries of one contract: the stored ones, or the back end's when none is stored. */
export async function getAllBeneficiaries(plan = session().selectedPlan): Promise<Beneficiary[] | undefined> {
  const { isSame, change } = holdAccount();
  change({ loading: loadingStatesEnum.PENDING });
  try {
    if (!plan?.nuContrato) throw new Error('There is no plan to list the beneficiaries of.');
    const { nuContrato } = plan;
    const stored = await new BeneficiaryOfflineService().getByNuContratoBeneficiaries(nuContrato);
    const beneficiaries =
      stored.length > 0
        ? stored
        : await new BeneficiaryHttpService().getAllBeneficiariesAndSaveDB({
            nuContrato,
            options: { isWanted: isSame },
          });
    change({ beneficiaries, loading: loadingStatesEnum.DONE });
    return isSame() ? beneficiaries : undefined;
  } catch (error) {
    SendError(error);
    change({ loading: loadingStatesEnum.ERROR });
    return undefined;
  }
}
