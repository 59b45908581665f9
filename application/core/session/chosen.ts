import { replaceEqualDeep } from '@tanstack/react-query';

import { type Beneficiary, getRealm, type Plan } from '@/core/database';
import { convertRealmToObject, findAgain, isSameCode, isSameMember } from '@/core/storage';

import { getTypePlan } from './planType';
import { changeSession, session } from './store';

/** All plans and people that the back end lists at the moment. */
interface Listed {
  plans: Plan[];
  everybody: Beneficiary[];
}

/**
 * Whether somebody is no longer a beneficiary: their contract still has people but not them, or there are plans but not
 * theirs. Empty lists prove nothing.
 */
function isGone(one: Beneficiary, { plans, everybody }: Listed): boolean {
  const isListed = plans.some(({ nuContrato }) => isSameCode(nuContrato, one.nuContrato));
  if (!isListed) return plans.length > 0;
  const people = everybody.filter(({ nuContrato }) => isSameCode(nuContrato, one.nuContrato));
  // If anybody in the list has no code at all, that may be the one who is looked for.
  const areKnown = people.every(({ cdPessoaC, cdUsuarioC }) => cdPessoaC || cdUsuarioC);
  return people.length > 0 && areKnown && !findAgain(one, people);
}

/**
 * The database holds who is chosen and on which plan, and each answer about plans and people is written there. This
 * brings the session up to date with it. `listed` is given when all lists could be read whole: they also tell whether
 * the chosen person is still a beneficiary.
 */
export async function showStored(listed?: Listed): Promise<void> {
  const realm = await getRealm();
  const { selectedBeneficiary: shown, beneficiaries, hasLeft, ...before } = session();
  const stored = realm.objects('Beneficiary').find(({ selected }) => selected);
  const plan = realm.objects('Plan').find(({ selected }) => selected);
  // Another person is being chosen, and that will change the session anyway.
  if (!stored || !plan || !isSameMember(stored, shown)) return;
  const contract = beneficiaries[0]?.nuContrato ?? stored.nuContrato;
  const now = {
    selectedBeneficiary: convertRealmToObject(stored),
    selectedPlan: convertRealmToObject(plan),
    beneficiaries: convertRealmToObject(
      realm.objects('Beneficiary').filter((one) => isSameCode(one.nuContrato, contract)),
    ),
  };
  const known = { selectedBeneficiary: shown, selectedPlan: before.selectedPlan, beneficiaries };
  changeSession({
    // Records that have not changed stay the same objects, so that no screen that depends on them starts again.
    ...replaceEqualDeep(known, now),
    planType: getTypePlan(stored),
    hasLeft: listed ? isGone(stored, listed) : hasLeft,
  });
}
