import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { useAuth, useCanceledContract, useIsWithoutRights, useSuspendedContract } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { BeneficiaryTypesEnum, PlanTypes, TypePlanContract } from '@/core/vocabulary';
import { useConciergeEnabled } from '@/features/concierge';
import { useMyReferrals } from '@/features/referrals';

import type { Situation } from './types';

const brands: Partial<Record<BrandsTypeEnum, Situation['brand']>> = {
  [BrandsTypeEnum.RIRUDIVIR]: 'RIRUDIVIR',
  [BrandsTypeEnum.VEVIZAZIVO]: 'VEVIZAZIVO',
};

/** The selected beneficiary's situation. What is not known yet counts as not offered. */
export function useSituation(): Situation {
  const { selectedBeneficiary, infosBeneficiary } = useAuth();
  const { isSuspended } = useSuspendedContract();
  const { isCancelled, cancellationDays } = useCanceledContract();
  const { isWithoutRight = false } = useIsWithoutRights();
  const { shouldDisableMyReferralsFlow } = useMyReferrals();
  const { isConciergeEnabled } = useConciergeEnabled();

  const segment = infosBeneficiary?.beneficiary.tipoPlanoC;
  const isHealthOnly = segment === PlanTypes.HEALTH;
  const dentalAuthorizations = useFeatureFlagQuery(FeatureNameEnum.AUTHORIZATION_ODONTO, !isHealthOnly);
  const hospitalStay = useFeatureFlagQuery(FeatureNameEnum.MY_HOSPITALIZATION);
  const incomeTax = useFeatureFlagQuery(FeatureNameEnum.IR_STATEMENT);
  const hiring = selectedBeneficiary?.tipoContratacao ?? '';

  return {
    brand: brands[appBrand] ?? 'other',
    isSuspended,
    isCancelled,
    daysCancelled: cancellationDays ?? Infinity,
    isWithoutRight,
    isHolder: selectedBeneficiary?.tipoUsuarioC === BeneficiaryTypesEnum.HOLDER,
    isIndividual: hiring.includes(TypePlanContract.INDIVIDUAL),
    isBusiness: hiring.includes(TypePlanContract.BUSINESS),
    isPad: infosBeneficiary?.sideBar.flPad === true,
    segment,
    accesses: infosBeneficiary?.accesses ?? {},
    hasReferrals: !shouldDisableMyReferralsFlow,
    hasDentalAuthorizations: !isHealthOnly && dentalAuthorizations.data === true,
    hasConcierge: isConciergeEnabled,
    hasHospitalStay: hospitalStay.data === true,
    hasIncomeTaxShortcut: incomeTax.data === true,
  };
}
