import { queryOptions, useQuery } from '@tanstack/react-query';

import { onNewView } from '@/core/feedback';
import { holdsFor } from '@/core/query/holdsFor';
import { queryClient } from '@/core/query/queryClient';
import { within } from '@/core/utils';

import { readFeature } from './isFeatureEnabled';
import { PATIENCE } from './patience';
import { placingToggles, turned, unheard } from './placing';

const TEN_SECONDS = 10_000;
const FIVE_MINUTES = 300_000;
const HOUR = 3_600_000;

const stateOf = (name: string) => queryClient.getQueryState<boolean>([name]);

/**
 * Decides which value of a toggle counts when an answer comes. Usually that is the new one. If things on the screen
 * would change places by it, the former one stays for the moment.
 */
function take(name: string, isOn: boolean): boolean {
  const shown = stateOf(name)?.data;
  const isLookedAt = queryClient
    .getQueryCache()
    .find({ queryKey: [name], exact: true })
    ?.isActive();
  unheard.delete(name);
  turned.delete(name);
  if (shown === undefined || shown === isOn || !isLookedAt || !placingToggles.has(name)) return isOn;
  turned.set(name, isOn);
  return shown;
}

onNewView(() => {
  const due = [...turned];
  turned.clear();
  due.forEach(([name, isOn]) => queryClient.setQueryData([name], isOn));
});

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
      if (inTime !== undefined) return take(name, inTime);
      // An answer that comes after the three seconds still counts. Otherwise a slow moment would hide a part of the app
      // for five minutes. A newer answer is not replaced.
      const answers = () => stateOf(name)?.dataUpdateCount ?? 0;
      const before = answers();
      void answer.then((isOn) => {
        if (isOn !== undefined && answers() <= before + 1) queryClient.setQueryData([name], take(name, isOn));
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
