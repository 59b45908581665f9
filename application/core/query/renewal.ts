import { Query, type QueryFilters } from '@tanstack/react-query';

import { badStatusOf, type HttpResponse } from '@/core/http';
import { onReturn } from '@/core/platform/foreground';
import { FeatureNameEnum } from '@/core/toggles/FeatureNameEnum';

import { queryClient, withPastTimes } from './queryClient';

const MINUTE = 60_000;
/** If the member was away for less than this, nothing is asked for again. */
const GLANCE = MINUTE;
/** When the member comes back, answers older than this are asked for again. */
const HOLDS = 5 * MINUTE;

const toggles: unknown[] = Object.values(FeatureNameEnum);

const cache = queryClient.getQueryCache();
const underWay = new Map<Query, Query>();

/** Some queries keep the whole HTTP response, a failed one too. That must not take the place of a good one. */
const isAnswer = (data: unknown) =>
  data !== undefined && !(Object(data).statusCode !== undefined && badStatusOf(data as HttpResponse));

/**
 * Asks for a query again without its screen noticing: the screen shows the old answer until a new one has come, and
 * keeps it if none comes. A separate query makes the request.
 */
async function renew(query: Query): Promise<void> {
  const { queryKey, queryHash, options, state } = query;
  if (state.fetchStatus !== 'idle' || underWay.has(query)) return;
  const aside = new Query({ client: queryClient, queryKey, queryHash, options: { ...options, gcTime: 0 }, state });
  underWay.set(query, aside);
  const answer = await aside.fetch().catch(() => undefined);
  if (underWay.get(query) !== aside) return;
  underWay.delete(query);
  // Meanwhile somebody else may have been chosen, or the member may have changed this themselves: then the answer is
  // outdated.
  const isSame = cache.get(queryHash) === query && query.state.dataUpdatedAt === state.dataUpdatedAt;
  if (isAnswer(answer) && isSame && query.state.fetchStatus === 'idle') queryClient.setQueryData(queryKey, answer);
}

/** After a change: the answer of a renewal that is still running would show the former state, so it is ignored. */
export const dropRenewal = (query: Query): void => void underWay.delete(query);

/** Asks again for all queries that a screen shows now. The screens keep what they show until the answers are there. */
export const renewShown = (filters: QueryFilters = {}) =>
  Promise.all(cache.findAll({ ...filters, type: 'active' }).map(renew));

/**
 * Phones keep apps alive for days. When the member comes back after more than a minute, answers older than five minutes
 * are asked for again: those on screen at once, the others when they are next shown. A query chooses otherwise by
 * `refetchOnWindowFocus`: `false` keeps its answer as it is, `holdsFor(time)` keeps it longer, and `'always'` asks
 * again at every return.
 */
export const followReturns = () =>
  onReturn((away) => {
    for (const query of cache.getAll()) {
      const state = withPastTimes(query.state);
      if (state !== query.state) query.setState(state);
    }
    const now = Date.now();
    const isOld = ({ state }: Query) =>
      away > GLANCE && now - Math.max(state.dataUpdatedAt, state.errorUpdatedAt) > HOLDS;
    const isDue = (query: Query) => {
      const wishes = query.observers.map(({ options: { refetchOnWindowFocus: wish } }) =>
        typeof wish === 'function' ? wish(query) : wish,
      );
      return wishes.includes('always') || (isOld(query) && !wishes.includes(false));
    };
    void queryClient.invalidateQueries({ type: 'inactive', refetchType: 'none', predicate: isOld });
    // The timeout lets screens go first that ask again by themselves when the member is back. Toggles come next,
    // because other queries depend on them. So nothing is asked for twice.
    setTimeout(async () => {
      await renewShown({ predicate: (query) => toggles.includes(query.queryKey[0]) && isDue(query) });
      await renewShown({ predicate: isDue });
    });
  });
