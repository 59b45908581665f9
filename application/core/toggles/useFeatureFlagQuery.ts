import { queryOptions, useQuery } from '@tanstack/react-query';

import { isFeatureEnabled } from './isFeatureEnabled';

const FIVE_MINUTES = 300_000;

/** A toggle as the query cache keeps it; an answer counts for five minutes. */
export const featureQuery = (name: string) =>
  queryOptions({
    queryKey: [name],
    // The cache takes "no value" for an error and would ask again and again.
    queryFn: async () => (await isFeatureEnabled(name)) ?? false,
    staleTime: FIVE_MINUTES,
  });

/** Whether a toggle is on; until the first answer it is off. */
export function useFeatureFlagQuery(name: string, enabled = true) {
  return useQuery({ ...featureQuery(name), placeholderData: false, enabled });
}
