import { replaceEqualDeep } from '@tanstack/react-query';

import type { Beneficiary, Plan } from '@/core/database';
import { runningTime } from '@/core/platform/foreground';
import { SendError } from '@/core/reporting';
import { BeneficiaryHttpService } from '@/core/services';
import { BeneficiaryOfflineService, isSameCode } from '@/core/storage';
import { loadingStatesEnum } from '@/core/vocabulary';

import { showStored } from './chosen';
import { holdAccount, session } from './store';

function firstOfEach(beneficiaries: Beneficiary[], codeOf: (one: Beneficiary) => string | undefined): Beneficiary[] {
  const codes = beneficiaries.map(codeOf);
  return beneficiaries.filter((_, at) => codes.findIndex((code) => isSameCode(code, codes[at])) === at);
}

let loadedAt = -Infinity;
/** Whether all plans were loaded within the last `within` milliseconds. */
export const haveJustLoaded = (within: number) => session().plans.length > 0 && runningTime() - loadedAt < within;

/**
 * Loads and stores the member's plans and everybody on them, and brings the session up to date. A plan whose people
 * can't be read is left out; then this returns false.
 */
export async function loadPlans({ isAside = false } = {}): Promise<boolean> {
  const { isSame, change } = holdAccount();
  const service = new BeneficiaryHttpService();
  const options = { isWanted: isSame, isAside };
  const answer = await service.getAllPlansAndSaveDB(options);
  if (!answer) throw new Error('The back end gave no plans.');

  const plans: Plan[] = [];
  const everybody: Beneficiary[] = [];
  const offline = new BeneficiaryOfflineService();
  // `Promise.allSettled` is missing in the engine of phones.
  const loading = answer.map(({ nuContrato }) =>
    service.getAllBeneficiariesAndSaveDB({ nuContrato, options }).catch((error: unknown) => {
      // oxlint-disable-next-line no-console
      if (__DEV__ && isSame()) console.warn(`Erro no plano ${nuContrato}: ${error}`);
      return undefined;
    }),
  );
  for (const [at, people] of (await Promise.all(loading)).entries()) {
    if (!people) continue;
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
  change({
    plans,
    // If nobody has come or gone, it stays the same list, so that their cards aren't loaded again.
    separateBeneficiaries: replaceEqualDeep(session().separateBeneficiaries, separateBeneficiaries),
    everybody: await offline.getAllBeneficiaries(),
  });
  if (isSame()) await showStored();
  if (isSame()) loadedAt = isWhole ? runningTime() : -Infinity;
  return isWhole;
}

let ahead: { isSame: () => boolean; isWhole: Promise<boolean> } | undefined;

/**
 * Loads the plans ahead of time, while the member still reads something else. The next call of `getAllPlans` uses this
 * answer.
 */
export function preparePlans(): void {
  const { isSame } = holdAccount();
  ahead = { isSame, isWhole: loadPlans().catch(() => false) };
}

async function takePrepared(): Promise<boolean> {
  const taken = ahead;
  ahead = undefined;
  return taken?.isSame() ? taken.isWhole : false;
}

/** Loads all plans of the member. Returns whether all of them could be read. */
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

/** The beneficiaries of one contract: those stored on the device, or the back end's if none are stored. */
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
