import { getRealm } from '@/core/database';
import { connectTokens } from '@/core/http';
import { onReturn } from '@/core/platform/foreground';
import { SendError } from '@/core/reporting';
import { HomeScreenService } from '@/core/services';
import { BeneficiaryOfflineService, isSameCode } from '@/core/storage';
import { FormatMenuType, HttpStatusCode, loadingStatesEnum } from '@/core/vocabulary';

import { getFirstAccess } from './firstAccess';
import { followChosen, followOnReturn } from './follow';
import { getInfoLocation } from './location';
import { bringMissingTokens } from './missingTokens';
import { getAllBeneficiaries, loadPlans } from './plans';
import { getTypePlan } from './planType';
import { briefly, getSideBar, readStoredSideBar } from './sideBar';
import { handleSignOff, watchLoginToken } from './signOff';
import { holdAccount, session } from './store';
import { applyWalletThemeForBeneficiary } from './theme';
import { account } from './turns';

/**
 * For a phone that has tokens but no chosen person: takes the person whom the back end names. If that fails, the member
 * has to sign in again.
 */
async function retrieveInformationBeneficiary(): Promise<void> {
  const { isSame, change } = holdAccount();
  try {
    await loadPlans();
    const { statusCode, body } = await new HomeScreenService().GetSideBar();
    if (!isSame() || statusCode !== HttpStatusCode.ok || !body) return;
    const { nuContrato, cdUsuarioC } = body.beneficiary;
    const selectedPlan = session().plans.find((plan) => isSameCode(plan.nuContrato, nuContrato));
    const beneficiaries = selectedPlan && (await getAllBeneficiaries(selectedPlan));
    const selectedBeneficiary = beneficiaries?.find((one) => isSameCode(one.cdUsuarioC, cdUsuarioC));
    if (!selectedBeneficiary) throw new Error('The beneficiary is on none of the plans.');
    change({ selectedPlan, selectedBeneficiary });
  } catch (error) {
    SendError(error);
    if (isSame()) await handleSignOff();
  }
}

/** Resumes the stored session at the start of the app. */
export async function getInfosBeneficiary(): Promise<void> {
  const { isSame, change } = holdAccount();
  change({ loading: loadingStatesEnum.PENDING });
  try {
    const realm = await getRealm();
    const offline = new BeneficiaryOfflineService();
    const selectedBeneficiary = await offline.getBySelectedBeneficiaries();
    const selectedPlan = await offline.getBySelectedPlans();
    const everybody = await offline.getAllBeneficiaries();
    const beneficiaries = everybody.filter((one) => isSameCode(one.nuContrato, selectedBeneficiary?.nuContrato));
    const token = realm.first('Token')?.token;
    const hasAccessToken = Boolean(realm.first('AccessToken'));
    const infosBeneficiary = selectedBeneficiary && (await readStoredSideBar(selectedBeneficiary));
    if (!isSame()) return;
    if (token && selectedBeneficiary && selectedPlan) {
      const selectedPlanTypeId = (infosBeneficiary && FormatMenuType(infosBeneficiary)) ?? null;
      const planType = getTypePlan(selectedBeneficiary);
      change({
        selectedBeneficiary,
        selectedPlan,
        planType,
        beneficiaries,
        everybody,
        infosBeneficiary,
        selectedPlanTypeId,
        token,
      });
      void followChosen();
      await briefly(getSideBar(), applyWalletThemeForBeneficiary(selectedBeneficiary, selectedPlan));
    } else if (token && hasAccessToken) {
      await retrieveInformationBeneficiary();
    }
  } catch (error) {
    SendError(error);
  }
  change({ loading: loadingStatesEnum.DONE });
}

/**
 * Some phones can't open their database for some seconds after they were started, or until somebody unlocks them. Whoever
 * is signed in comes in as soon as it opens.
 */
async function untilOpen(): Promise<void> {
  await getRealm().catch(SendError);
  const isOpen = () =>
    getRealm().then(
      () => true,
      () => false,
    );
  while (!(await isOpen())) await new Promise((next) => setTimeout(next, 1000));
}

/** Called once at the start of the app: reads the stored session and keeps following it. */
export function startSession(): void {
  const isSame = account.hold();
  void untilOpen().then(() => {
    getFirstAccess().catch(SendError);
    void getInfoLocation();
    watchLoginToken().catch(SendError);
    if (isSame()) void getInfosBeneficiary();
  });
  connectTokens(bringMissingTokens);
  onReturn(followOnReturn);
}
