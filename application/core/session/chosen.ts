import { replaceEqualDeep } from '@tanstack/react-query';

import { type Beneficiary, getRealm, type Plan } from '@/core/database';
import { convertRealmToObject, findAgain, isSameMember } from '@/core/storage';

import { getTypePlan } from './planType';
import { changeSession, session } from './store';

/** All that the back end lists now. */
interface Listed {
  plans: Plan[];
  everybody: Beneficiary[];
}

/** Somebody is gone who is missing among the others of their contract, or whose contract is missing among others. */
function isGone(one: Beneficiary, { plans, everybody }: Listed): boolean {
  const isListed = plans.some(({ nuContrato }) => nuContrato === one.nuContrato);
  if (!isListed) return plans.length > 0;
  const people = everybody.filter(({ nuContrato }) => nuContrato === one.nuContrato);
  // Whoever has no code at all may be anybody.
  const areKnown = people.every(({ cdPessoaC, cdUsuarioC }) => cdPessoaC || cdUsuarioC);
  return people.length > 0 && areKnown && !findAgain(one, people);
}

/**
 * Who is chosen, and on which plan, stands in the database, where each answer about plans and people goes. The session
 * shows what stands there now; lists that were read whole also tell whether the chosen person is still among them.
 */
export async function showStored(listed?: Listed): Promise<void> {
  const realm = await getRealm();
  const { selectedBeneficiary: shown, beneficiaries, hasLeft, ...before } = session();
  const stored = realm.objects('Beneficiary').find(({ selected }) => selected);
  const plan = realm.objects('Plan').find(({ selected }) => selected);
  // A choice is about to change both.
  if (!stored || !plan || !isSameMember(stored, shown)) return;
  const contract = beneficiaries[0]?.nuContrato ?? stored.nuContrato;
  const now = {
    selectedBeneficiary: convertRealmToObject(stored),
    selectedPlan: convertRealmToObject(plan),
    beneficiaries: convertRealmToObject(realm.objects('Beneficiary').filter((one) => one.nuContrato === contract)),
  };
  const known = { selectedBeneficiary: shown, selectedPlan: before.selectedPlan, beneficiaries };
  changeSession({
    // What has not changed stays the same object, and nothing on the screen begins anew.
    ...replaceEqualDeep(known, now),
    planType: getTypePlan(stored),
    hasLeft: listed ? isGone(stored, listed) : hasLeft,
  });
}
