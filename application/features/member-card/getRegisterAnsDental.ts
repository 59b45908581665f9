import { getRealm, type Beneficiary, type Plan, type UserCardOffline } from '@/core/database';
import { keyValue } from '@/core/platform/keyValue';
import { session } from '@/core/session';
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

/** The registration under which the selected beneficiary's dental plan is searched: the cards go before `otherwise`. */
export async function findDentalRegistration(otherwise?: string): Promise<string | undefined> {
  const { selectedBeneficiary, selectedPlan } = session();
  const { ansRegisterDental, ansRegisterDentalRealm } = await getRegisterAnsDental({
    selectedBeneficiary,
    selectedPlan,
    getInfosBeneficiariesUserCardOffline: async () => (await getRealm()).objects('userCardOffline'),
  });
  return [ansRegisterDental, ansRegisterDentalRealm, otherwise].map((code) => code?.trim()).find(Boolean);
}
