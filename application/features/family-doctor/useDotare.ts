import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { loadingStatesEnum } from '@/core/vocabulary';

/** Whether the selected beneficiary's plan has a family doctor. */
export function useDotare() {
  const { infosBeneficiary, sideBarState } = useAuth();
  const { data, isPlaceholderData } = useFeatureFlagQuery(FeatureNameEnum.DOTARE);
  const isEnabled = data === true;
  return {
    isEnabled,
    /** The toggle has been read, and the side bar has come or failed. */
    isDotareKnown: !isPlaceholderData && (infosBeneficiary !== undefined || sideBarState === loadingStatesEnum.ERROR),
    shouldEnableDotareRules: isEnabled && infosBeneficiary?.accesses?.dotareProductBeneficiary === true,
  };
}
