import type { Beneficiary, Plan, UserCardOffline } from '@/core/database';
import { keyValue } from '@/core/platform/keyValue';
import { FlowStorageConfig } from '@/core/storage';
import { BeneficiarySituationEnum } from '@/core/vocabulary';

import { findStoredCard } from './rules/storedCards';
import type { UserCardRecord } from './types';

interface Options {
  getInfosBeneficiariesUserCardOffline: () => Promise<UserCardOffline[] | undefined>;
  selectedBeneficiary?: Beneficiary;
  selectedPlan?: Plan;
}

/** The registration of the dental plan on the card in force and on the stored card: dental searches ask for it. */
export async function getRegisterAnsDental({
  getInfosBeneficiariesUserCardOffline,
  selectedBeneficiary,
  selectedPlan,
}: Options) {
  const active: UserCardRecord = JSON.parse((await keyValue.getItem(FlowStorageConfig.userCard.paths.key)) ?? '{}');
  const card = findStoredCard(await getInfosBeneficiariesUserCardOffline(), selectedBeneficiary);
  const isInForce =
    card?.nmPlano === selectedPlan?.nmPlano && card?.statusBeneficiario === BeneficiarySituationEnum.ACTIVE;
  return {
    ansRegisterDental: active.registroPlanoAnsOdonto,
    ansRegisterDentalRealm: isInForce ? card?.registroPlanoAnsOdonto : undefined,
  };
}
