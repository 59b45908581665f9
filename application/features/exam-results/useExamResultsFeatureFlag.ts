import { useQuery, useQueryClient } from '@tanstack/react-query';

import { flag, object } from '@/core/fields';
import { FeatureFlagService, FeatureNameEnum } from '@/core/toggles';
import { useWaiting } from '@/design-system';

const queryKey = ['feature-flag-partial-exam-results'];
const toggle = object({ enabled: flag });

/**
 * Whether the released and the awaiting exams have a tab each. It is asked again at each visit; an answer that does not
 * come changes nothing under the member's hands, and without any answer so far it is off.
 */
export function useExamResultsFeatureFlag() {
  const client = useQueryClient();
  const { data, isPending } = useQuery({
    queryKey,
    queryFn: async () => {
      const { body } = await new FeatureFlagService().isLatestVersion(FeatureNameEnum.PARTIAL_EXAM_RESULTS);
      try {
        return toggle.read(body, 'toggle').enabled;
      } catch {
        return client.getQueryData<boolean>(queryKey) ?? false;
      }
    },
  });
  const isLoading = useWaiting(isPending, 3000);
  return { isEnabled: data ?? false, isLoading };
}
