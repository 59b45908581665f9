import { Query, type QueryFilters } from '@tanstack/react-query';

import { badStatusOf, type HttpResponse } from '@/core/http';
import { onReturn } from '@/core/platform/foreground';
import { FeatureNameEnum } from '@/core/toggles/FeatureNameEnum';

import { queryClient } from './queryClient';

const MINUTE = 60_000;
/** Whoever looks at another app for a moment finds everything as it was. */
const GLANCE = MINUTE;
/** For so long an answer holds while nobody is there. */
const HOLDS = 5 * MINUTE;

const toggles: unknown[] = Object.values(FeatureNameEnum);

const cache = queryClient.getQueryCache();
const underWay = new Map<Query, Query>();

/** Some keep the whole answer, a failed one too. */
const isAnswer = (data: unknown) =>
  data !== undefined && !(Object(data).statusCode !== undefined && badStatusOf(data as HttpResponse));

/** Asks aside: what is shown stays until the answer is there, and when none comes. */
async function renew(query: Query): Promise<void> {
  const { queryKey, queryHash, options, state } = query;
  if (state.fetchStatus !== 'idle' || underWay.has(query)) return;
  const aside = new Query({ client: queryClient, queryKey, queryHash, options: { ...options, gcTime: 0 }, state });
  underWay.set(query, aside);
  const answer = await aside.fetch().catch(() => undefined);
  if (underWay.get(query) !== aside) return;
  underWay.delete(query);
  // The member may be somebody else by now, or have changed it themselves.
  const isSame = cache.get(queryHash) === query && query.state.dataUpdatedAt === state.dataUpdatedAt;
  if (isAnswer(answer) && isSame && query.state.fetchStatus === 'idle') queryClient.setQueryData(queryKey, answer);
}

/** What was asked for aside tells of the time before a change. */
export const dropRenewal = (query: Query): void => void underWay.delete(query);

/** Asks anew for what is on show, without a word. */
export const renewShown = (filters: QueryFilters = {}) =>
  Promise.all(cache.findAll({ ...filters, type: 'active' }).map(renew));

/**
 * Phones keep apps alive for days. Whoever comes back after a while sees what is true now: what is on show is renewed, the
 * rest is asked for when it shows next. By `refetchOnWindowFocus` a query says that it stays as it was asked (`false`), holds
 * longer (`holdsFor`), or does not outlive a look at another app (`'always'`).
 */
export const followReturns = () =>
  onReturn((away) => {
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
    // Those who ask by themselves go first, then the toggles, on which the others depend: nothing is asked twice.
    setTimeout(async () => {
      await renewShown({ predicate: (query) => toggles.includes(query.queryKey[0]) && isDue(query) });
      await renewShown({ predicate: isDue });
    });
  });
