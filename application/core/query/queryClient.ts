import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import {
  focusManager,
  QueryCache,
  QueryClient,
  type Query,
  type QueryKey,
  type QueryState,
} from '@tanstack/react-query';
import type { PersistedClient, PersistQueryClientOptions } from '@tanstack/react-query-persist-client';
import Constants from 'expo-constants';

import { keyValue } from '@/core/platform/keyValue';
import { placingToggles, unheard } from '@/core/toggles/placing';

import { QueryKeys } from './QueryKeys';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

// `renewal.ts` decides what is asked for again when the member comes back to the app.
focusManager.setEventListener(() => undefined);

/** Milliseconds for which a query is also stored on the device, so that the next start can show it before any answer. */
function keptFor([name]: QueryKey): number {
  if (placingToggles.has(name) || name === QueryKeys.HEIGHTS) return 90 * DAY;
  return name === QueryKeys.GET_HOME_SCHEDULES ? DAY : 0;
}
const isKept = ({ queryKey, state }: Pick<Query, 'queryKey' | 'state'>) =>
  Date.now() - state.dataUpdatedAt < keptFor(queryKey);

/**
 * Once the phone's clock has been put back, the times of earlier answers lie ahead of it, and they would count as new
 * until it has caught up. Returns a state in which they are some hours old.
 */
export function withPastTimes<State extends Pick<QueryState, 'dataUpdatedAt' | 'errorUpdatedAt'>>(state: State): State {
  const { dataUpdatedAt, errorUpdatedAt } = state;
  const now = Date.now();
  if (Math.max(dataUpdatedAt, errorUpdatedAt) <= now) return state;
  const past = now - 2 * HOUR;
  return { ...state, dataUpdatedAt: Math.min(dataUpdatedAt, past), errorUpdatedAt: Math.min(errorUpdatedAt, past) };
}

/**
 * An error for query functions whose failure opens a dialog; `tell` opens it. That happens only while a screen shows
 * this very query: not for a search that another one has replaced, and not when the app renews old answers by itself.
 */
export class ToldFailure extends Error {
  constructor(
    message: string,
    readonly tell: () => void,
  ) {
    super(message);
  }
}

/** Queries that are asked for anew after a change: their failure would read as if the change had failed. */
export const afterChange = new WeakSet<object>();

/** One cache for the whole app. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onError: (error, query) => {
      if (error instanceof ToldFailure && query.isActive() && !afterChange.has(query)) error.tell();
    },
  }),
  defaultOptions: {
    // Without a network a request fails at once and says so. If it waited for the network instead, screens would go on
    // loading, and a member's change would be sent at a moment when they no longer expect it. Failed queries aren't
    // repeated by themselves either: the member sees the failure at once, with a button to try again.
    queries: { gcTime: 3 * HOUR, networkMode: 'always', retry: false },
    mutations: { networkMode: 'always' },
  },
});

queryClient.setQueryDefaults([QueryKeys.HEIGHTS], { gcTime: Infinity });

const buster = String(Constants.expoConfig?.extra?.builtAt);

export const persister = createAsyncStoragePersister({
  storage: keyValue,
  // Only the last good answer is stored. With a failure beside it, the next start would not ask again.
  serialize: ({ clientState, ...client }) => {
    const queries = clientState.queries.map(({ state, ...query }) => ({
      ...query,
      state: { ...state, status: 'success', error: null },
    }));
    return JSON.stringify({ ...client, clientState: { ...clientState, queries } });
  },
  deserialize: (text): PersistedClient => {
    const { clientState, ...client }: PersistedClient = JSON.parse(text);
    // Another build may have kept answers in another form. A yes or no has only one.
    const isReadable = ({ state }: { state: QueryState }) =>
      client.buster === buster || typeof state.data === 'boolean';
    const queries = clientState.queries
      .filter(isReadable)
      .map((query) => ({ ...query, state: withPastTimes(query.state) }));
    return { ...client, buster, clientState: { ...clientState, queries: queries.filter(isKept) } };
  },
});

export const persistOptions: Omit<PersistQueryClientOptions, 'queryClient'> = {
  persister,
  buster,
  maxAge: 90 * DAY,
  // What hasn't shown for hours is kept again all the same.
  hydrateOptions: { defaultOptions: { queries: { gcTime: Infinity } } },
  dehydrateOptions: {
    shouldDehydrateQuery: (query: Query) =>
      query.state.data !== undefined && !unheard.has(query.queryKey[0]) && isKept(query),
    shouldDehydrateMutation: () => false,
  },
};
