import { type Beneficiary, getRealm, type Plan } from '@/core/database';
import { keyValue } from '@/core/platform/keyValue';
import { forgetMemberData } from '@/core/query';
import { SendError } from '@/core/reporting';
import { BeneficiaryHttpService } from '@/core/services';
import {
  convertRealmToObject,
  findAgain,
  FlowStorageConfig,
  isSameCode,
  isSameMember,
  saveBeneficiaryTokens,
  saveSelection,
} from '@/core/storage';
import { PlansTypes } from '@/core/vocabulary';

import { getTypePlan } from './planType';
import { initSalesforcePush } from './pushContact';
import { changeSession, session } from './store';
import { person } from './turns';

/** The plan to which the beneficiary's contract belongs. */
function planOf({ nuContrato, nmPlano, tipoPlanoC }: Beneficiary, plan?: Plan): Plan {
  const known = [plan, session().selectedPlan, ...session().plans];
  return known.find((one) => one && isSameCode(one.nuContrato, nuContrato)) ?? { nuContrato, nmPlano, tipoPlanoC };
}

/**
 * Asks for the tokens of a beneficiary. The back end refuses the number of a card that has been replaced: then the
 * person is looked for among those who are on the contract now.
 */
async function askForTokens(beneficiary: Beneficiary) {
  const service = new BeneficiaryHttpService();
  const answer = await service.getAccessToken(beneficiary);
  if (answer.access_token) return { answer, present: beneficiary };
  const listed = await service.getAllBeneficiaries(beneficiary).catch(() => undefined);
  const present = findAgain(beneficiary, listed ?? []);
  if (!present || String(present.cdUsuarioC) === String(beneficiary.cdUsuarioC))
    return { answer, present: beneficiary };
  return { answer: await service.getAccessToken(present), present };
}

/**
 * Makes a beneficiary the chosen one. Their tokens and the choice replace the former ones in one step, or nothing
 * changes. With `shouldUpdate`, what the back end says about the beneficiary is stored as well. Returns false if the
 * member has chosen somebody else or signed off meanwhile.
 */
export async function takeOver(
  beneficiary: Beneficiary,
  plan: Plan | undefined,
  isLatest: () => boolean,
  shouldUpdate = false,
): Promise<boolean> {
  const { answer, present } = await askForTokens(beneficiary);
  const chosen = shouldUpdate ? { ...present, ...answer.beneficiary } : present;
  const chosenPlan = planOf(chosen, plan);

  const realm = await getRealm();
  const taken = await realm.write((writer) => {
    if (!isLatest()) return undefined;
    const { access_token, refresh_token } = answer;
    if (!access_token || !refresh_token) throw new Error('The back end gave no tokens.');
    const selected = () => writer.objects('Beneficiary').find((one) => one.selected);
    const isOther = !isSameMember(selected(), chosen);
    if (isOther) {
      writer.deleteAll('BeneficiaryDetail');
      writer.save('TypeMenu', { typeMenu: PlansTypes.HEALTH_HOSPITAL_DENTA_BUSINESS_ADMIN });
    }
    saveBeneficiaryTokens(writer, { access_token, refresh_token });
    saveSelection(writer, chosen, chosenPlan);
    const stored = selected()!;
    return { isOther, stored: writer.update('Beneficiary', stored, { ...chosen, id: stored.id, selected: true }) };
  });
  if (!taken) return false;

  const selectedBeneficiary = { ...chosen, ...taken.stored };
  const chosenOnes = {
    selectedBeneficiary,
    selectedPlan: chosenPlan,
    planType: getTypePlan(selectedBeneficiary),
    beneficiaries: convertRealmToObject(
      realm.objects('Beneficiary').filter(({ nuContrato }) => isSameCode(nuContrato, taken.stored.nuContrato)),
    ),
  };
  // From now on requests carry the new person's tokens, so everything about the former one has to go. If the same
  // person was chosen again, all of it stays, including what they have half done.
  if (taken.isOther) {
    person.next();
    changeSession({ infosBeneficiary: undefined, selectedPlanTypeId: null, ...chosenOnes });
    await forgetMemberData().catch(SendError);
    await keyValue.removeItem(FlowStorageConfig.userCard.paths.key).catch(SendError);
  } else changeSession(chosenOnes);
  void initSalesforcePush();
  return true;
}
