import { replaceEqualDeep } from '@tanstack/react-query';

import { getRealm } from '@/core/database';
import { convertRealmToObject, isSameCode, isSameMember } from '@/core/storage';

import { getTypePlan } from './planType';
import { changeSession, session } from './store';

/**
 * The database holds who is chosen and on which plan, and each answer about plans and people is written there. This
 * brings the session up to date with it.
 */
export async function showStored(): Promise<void> {
  const realm = await getRealm();
  const { selectedBeneficiary: shown, selectedPlan, beneficiaries } = session();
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
  const known = { selectedBeneficiary: shown, selectedPlan, beneficiaries };
  changeSession({
    // Records that have not changed stay the same objects, so that no screen that depends on them starts again.
    ...replaceEqualDeep(known, now),
    planType: getTypePlan(stored),
  });
}
