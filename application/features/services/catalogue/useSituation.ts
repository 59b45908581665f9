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

/**
 * The selected beneficiary's situation. What is not known yet counts as not offered: `isKnown` tells when the toggles that
 * decide what stands where have been answered, which a phone keeps for its next start.
 */
export function useSituation(): { situation: Situation; isKnown: boolean } {
  const { selectedBeneficiary, infosBeneficiary } = useAuth();
  const { isSuspended } = useSuspendedContract();
  const { isCancelled, cancellationDays } = useCanceledContract();
  const { isWithoutRight = false } = useIsWithoutRights();
  const referrals = useMyReferrals();
  const concierge = useConciergeEnabled();

  const segment = infosBeneficiary?.beneficiary.tipoPlanoC;
  const isHealthOnly = segment === PlanTypes.HEALTH;
  const dentalAuthorizations = useFeatureFlagQuery(FeatureNameEnum.AUTHORIZATION_ODONTO, !isHealthOnly);
  const hospitalStay = useFeatureFlagQuery(FeatureNameEnum.MY_HOSPITALIZATION);
  const incomeTax = useFeatureFlagQuery(FeatureNameEnum.IR_STATEMENT);
  const hiring = selectedBeneficiary?.tipoContratacao ?? '';

  const situation = {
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
    hasReferrals: !referrals.shouldDisableMyReferralsFlow,
    hasDentalAuthorizations: !isHealthOnly && dentalAuthorizations.data === true,
    hasConcierge: concierge.isConciergeEnabled,
    hasHospitalStay: hospitalStay.data === true,
    hasIncomeTaxShortcut: incomeTax.data === true,
  };
  const isOpen =
    referrals.isUnknown ||
    concierge.isUnknown ||
    incomeTax.isPlaceholderData ||
    (!isHealthOnly && dentalAuthorizations.isPlaceholderData);
  return { situation, isKnown: !isOpen };
}
