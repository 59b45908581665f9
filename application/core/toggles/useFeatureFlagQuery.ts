import { useQuery } from '@tanstack/react-query';

import { isFeatureEnabled } from './isFeatureEnabled';

const FIVE_MINUTES = 300_000;

/** Whether a toggle is on; an answer counts for five minutes, and until the first one the toggle is off. */
export function useFeatureFlagQuery(name: string, enabled = true) {
  return useQuery({
    queryKey: [name],
    // The cache takes "no value" for an error and would ask again and again.
    queryFn: async () => (await isFeatureEnabled(name)) ?? false,
    staleTime: FIVE_MINUTES,
    placeholderData: false,
    enabled,
  });
}
