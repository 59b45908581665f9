import { useAuth, useCanceledContract, useSuspendedContract } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { PlanTypes } from '@/core/vocabulary';
import { useHomeDetails } from '@/features/home-data';

/** Whether the member's plan offers the referrals; until that is known it does not. */
export function useMyReferrals() {
  const { selectedBeneficiary } = useAuth();
  const { isSuspended } = useSuspendedContract();
  const { isCancelled } = useCanceledContract();
  const { data: isOn, isPlaceholderData } = useFeatureFlagQuery(FeatureNameEnum.MY_REFERRALS);
  const isDentalOnly = selectedBeneficiary?.tipoPlanoC === PlanTypes.ODONTO;
  const isOffered = isOn && !isSuspended && !isCancelled && !isDentalOnly;
  return { shouldDisableMyReferralsFlow: !isOffered, isUnknown: isPlaceholderData };
}

/** Whether the member is told that referrals wait for them. */
export function useMyReferralsHome() {
  const { shouldDisableMyReferralsFlow } = useMyReferrals();
  const { homeData } = useHomeDetails();
  return { showWarning: !shouldDisableMyReferralsFlow && Boolean(homeData?.flMeusEncaminhamentos) };
}
