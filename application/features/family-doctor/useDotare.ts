import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';

/** Whether the selected beneficiary's plan has a family doctor. */
export function useDotare() {
  const { infosBeneficiary } = useAuth();
  const { data, isPlaceholderData } = useFeatureFlagQuery(FeatureNameEnum.DOTARE);
  const isEnabled = data === true;
  return {
    isEnabled,
    /** The toggle has been read, and the side bar is there. */
    isDotareKnown: !isPlaceholderData && infosBeneficiary !== undefined,
    shouldEnableDotareRules: isEnabled && infosBeneficiary?.accesses?.dotareProductBeneficiary === true,
  };
}
