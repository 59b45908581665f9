import type { FetchQueryOptions, Query, QueryKey } from '@tanstack/react-query';

import { within } from '@/core/utils';

import { afterChange, queryClient } from './queryClient';
import { dropRenewal } from './renewal';

/**
 * Cancels the query's running request, whose answer would tell how things were before the change. Returns whether
 * somebody waits for that answer, and so needs another request.
 */
function drop(query: Query): boolean {
  dropRenewal(query);
  const isAwaited = query.state.fetchStatus !== 'idle';
  void query.cancel({ silent: true });
  return isAwaited;
}

/**
 * Call this after something has changed at the back end. `queryKey` is the beginning of the keys of all queries that
 * show it. Running requests are cancelled, because their answers would bring the former state back. Without `update`,
 * the queries on screen are asked for again at once, and the others when they are next shown. With `update`, the cache
 * shows the new state at once, and only what somebody was waiting for is asked for again.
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
  const load = async (query: Query) => {
    afterChange.add(query);
    await query.fetch().catch(() => undefined);
    afterChange.delete(query);
  };
  await Promise.all(due.map(load));
}

const PATIENCE = 10_000;

/**
 * Waits for an answer for ten seconds at most, then fails. Use it to ask what became of a change whose own answer got
 * lost: the member must not be held for minutes.
 */
export async function withinTenSeconds<Found>(asked: Promise<Found>): Promise<Found> {
  const found = await within(
    PATIENCE,
    asked.then((value) => ({ value })),
  );
  if (!found) throw new Error('Nobody tells what became of a change.');
  return found.value;
}

/**
 * Asks the back end for a query's present state after a change. It uses neither the cache nor a request that began
 * before the change, and fails after ten seconds.
 */
export function readAnew<Data, Key extends QueryKey>(
  options: FetchQueryOptions<Data, Error, Data, Key>,
): Promise<Data> {
  queryClient.getQueryCache().findAll({ queryKey: options.queryKey }).forEach(drop);
  return withinTenSeconds(queryClient.fetchQuery({ ...options, staleTime: 0 }));
}
