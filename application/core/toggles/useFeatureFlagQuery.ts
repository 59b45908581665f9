import { queryOptions, useQuery } from '@tanstack/react-query';

import { holdsFor } from '@/core/query/holdsFor';
import { within } from '@/core/utils';

import { readFeature } from './isFeatureEnabled';
import { PATIENCE } from './patience';

const FIVE_MINUTES = 300_000;
const HOUR = 3_600_000;

/** A toggle as the query cache keeps it; an answer counts for five minutes, and until another one comes the last. */
export const featureQuery = (name: string) =>
  queryOptions({
    queryKey: [name],
    queryFn: async ({ client, queryKey }) => {
      // The cache takes "no value" for an error and would ask again and again.
      const last = () => client.getQueryData<boolean>(queryKey) ?? false;
      const answer = readFeature(name).then((isOn) => isOn ?? false, last);
      const inTime = await within(PATIENCE, answer);
      if (inTime !== undefined) return inTime;
      // What comes late still counts, or a slow moment would hide a part of the app for five minutes. A newer answer stays.
      const answers = () => client.getQueryState(queryKey)?.dataUpdateCount ?? 0;
      const before = answers();
      void answer.then((isOn) => answers() <= before + 1 && client.setQueryData(queryKey, isOn));
      return last();
    },
    staleTime: FIVE_MINUTES,
    refetchOnWindowFocus: holdsFor(HOUR),
  });

/** Whether a toggle is on; until the first answer it is off. */
export function useFeatureFlagQuery(name: string, enabled = true) {
  return useQuery({ ...featureQuery(name), placeholderData: false, enabled });
}
