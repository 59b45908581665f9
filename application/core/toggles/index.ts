export { FeatureFlagService, type ToggleResponse } from './FeatureFlagService';
export { FeatureNameEnum } from './FeatureNameEnum';
export { isFeatureEnabled } from './isFeatureEnabled';
export { useFeatureFlag } from './useFeatureFlag';
export { featureQuery, useFeatureFlagQuery } from './useFeatureFlagQuery';
