import { useQuery } from '@tanstack/react-query';

import { flag, object } from '@/core/fields';
import { FeatureFlagService, FeatureNameEnum } from '@/core/toggles';

const toggle = object({ enabled: flag });

/** Whether the released and the awaiting exams have a tab each. It is asked again at each visit; a failure means off. */
export function useExamResultsFeatureFlag() {
  const { data, isPending } = useQuery({
    queryKey: ['feature-flag-partial-exam-results'],
    queryFn: async () => {
      const { body } = await new FeatureFlagService().isLatestVersion(FeatureNameEnum.PARTIAL_EXAM_RESULTS);
      try {
        return toggle.read(body, 'toggle').enabled;
      } catch {
        return false;
      }
    },
  });
  return { isEnabled: data ?? false, isLoading: isPending };
}
