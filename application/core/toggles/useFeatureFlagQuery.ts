import { queryOptions, useQuery } from '@tanstack/react-query';

import { holdsFor } from '@/core/query/holdsFor';
import { queryClient } from '@/core/query/queryClient';
import { within } from '@/core/utils';

import { readFeature } from './isFeatureEnabled';
import { PATIENCE } from './patience';
import { unheard } from './placing';

const TEN_SECONDS = 10_000;
const FIVE_MINUTES = 300_000;
const HOUR = 3_600_000;

const stateOf = (name: string) => queryClient.getQueryState<boolean>([name]);

/**
 * The query for a toggle. An answer counts for five minutes, and after that until another one comes. Without any answer
 * the toggle is off, but whoever needs it a moment later asks again.
 */
export const featureQuery = (name: string) =>
  queryOptions({
    queryKey: [name],
    queryFn: async () => {
      const answer = readFeature(name).then(
        (isOn) => isOn ?? false,
        () => undefined,
      );
      const inTime = await within(PATIENCE, answer);
      if (inTime !== undefined) {
        unheard.delete(name);
        return inTime;
      }
      // An answer that comes after the three seconds still counts. Otherwise a slow moment would hide a part of the app
      // for five minutes. A newer answer is not replaced.
      const answers = () => stateOf(name)?.dataUpdateCount ?? 0;
      const before = answers();
      void answer.then((isOn) => {
        if (isOn === undefined || (answers() > before + 1 && !unheard.has(name))) return;
        unheard.delete(name);
        queryClient.setQueryData([name], isOn);
      });
      // The cache would take "no value" for an error, and ask again and again.
      const last = stateOf(name)?.data;
      if (last === undefined) unheard.add(name);
      return last ?? false;
    },
    staleTime: () => (unheard.has(name) ? TEN_SECONDS : FIVE_MINUTES),
    gcTime: Infinity,
    refetchOnWindowFocus: holdsFor(HOUR),
  });

/** Whether a toggle is on. It is off until the first answer comes. */
export function useFeatureFlagQuery(name: string, enabled = true) {
  return useQuery({ ...featureQuery(name), placeholderData: false, enabled });
}
