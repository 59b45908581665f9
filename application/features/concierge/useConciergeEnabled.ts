import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';

import { conciergeDrawer } from './conciergeDrawer';
import { ConciergeContactsByPlan, ConciergePlanKey } from './contacts';

/** The desk that looks after some plans: whose it is, how to reach it, and whether it is offered. */
export function useConciergeEnabled() {
  const { selectedPlan } = useAuth();
  const { data: isOn, isPlaceholderData } = useFeatureFlagQuery(FeatureNameEnum.CONCIERGE_BUTTON_VISIBILITY);
  const matchedPlanKey = Object.values(ConciergePlanKey).find((key) => selectedPlan?.nmPlano?.includes(key));
  return {
    drawerRef: conciergeDrawer,
    isConciergeEnabled: isOn === true && matchedPlanKey !== undefined,
    isUnknown: isPlaceholderData && matchedPlanKey !== undefined,
    constantsByPlan: matchedPlanKey ? ConciergeContactsByPlan[matchedPlanKey] : null,
    matchedPlanKey,
  };
}
