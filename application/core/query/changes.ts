import type { FetchQueryOptions, Query, QueryKey } from '@tanstack/react-query';

import { within } from '@/core/utils';

import { queryClient } from './queryClient';
import { dropRenewal } from './renewal';

/** No answer to what has been asked so far will count. Tells whether somebody waits for one: they get the next. */
function drop(query: Query): boolean {
  dropRenewal(query);
  const isAwaited = query.state.fetchStatus !== 'idle';
  void query.cancel({ silent: true });
  return isAwaited;
}

/**
 * To be called when something has changed at the back end, with what the keys of all that tells of it begin with. Answers to
 * earlier requests, which tell how it was before, don't count any more; what is on show is asked for anew, the rest when it
 * shows next. Where `update` knows what holds now, that shows at once, and only what somebody waits for is asked for.
 */
export async function tellChange<Data>(
  queryKey: QueryKey,
  update?: (before: Data | undefined) => Data | undefined,
): Promise<void> {
  const queries = queryClient.getQueryCache().findAll({ queryKey });
  const awaited = queries.filter(drop);
  if (update) queryClient.setQueriesData<Data>({ queryKey }, update);
  else queries.forEach((query) => query.invalidate());
  const due = update ? awaited : queries.filter((query) => query.isActive() || awaited.includes(query));
  await Promise.all(due.map((query) => query.fetch().catch(() => undefined)));
}

const PATIENCE = 10_000;

/** For a look at what became of a change without an answer. It fails when that stays out, too: nobody is held for minutes. */
export async function withinTenSeconds<Found>(asked: Promise<Found>): Promise<Found> {
  const found = await within(
    PATIENCE,
    asked.then((value) => ({ value })),
  );
  if (!found) throw new Error('Nobody tells what became of a change.');
  return found.value;
}

/** What holds after a change, whatever has been asked before it. */
export function readAnew<Data, Key extends QueryKey>(
  options: FetchQueryOptions<Data, Error, Data, Key>,
): Promise<Data> {
  queryClient.getQueryCache().findAll({ queryKey: options.queryKey }).forEach(drop);
  return withinTenSeconds(queryClient.fetchQuery({ ...options, staleTime: 0 }));
}
