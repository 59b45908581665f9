import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { focusManager, QueryCache, QueryClient, type Query } from '@tanstack/react-query';
import type { PersistQueryClientOptions } from '@tanstack/react-query-persist-client';

import { keyValue } from '@/core/platform/keyValue';
import { FeatureNameEnum } from '@/core/toggles/FeatureNameEnum';

import { QueryKeys } from './QueryKeys';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

// What becomes of old answers when the member comes back to the app is decided in `renewal.ts`.
focusManager.setEventListener(() => undefined);

/** Also kept on the device, for the next start: the member's appointments, and which header there is. */
const kept: unknown[] = [
  QueryKeys.GET_HOME_SCHEDULES,
  FeatureNameEnum.ADD__APP_FEATURE_NEW_PROFILE,
  FeatureNameEnum.NOTIFICATIONS,
];

/**
 * For a query function whose failure is told over all. It is for as long as what was asked for is on show: not for an earlier
 * search, and not for what the app asks anew by itself when the member comes back.
 */
export class ToldFailure extends Error {
  constructor(
    message: string,
    readonly tell: () => void,
  ) {
    super(message);
  }
}

/** One cache for the whole app. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onError: (error, query) => {
      if (error instanceof ToldFailure && query.isActive()) error.tell();
    },
  }),
  defaultOptions: {
    // Without a network a request fails at once and says so. Waiting for its return would leave screens loading, and
    // send a member's changes at a moment they no longer expect.
    // A failure shows at once, with another try beside it: not after four requests.
    queries: { gcTime: 3 * HOUR, networkMode: 'always', retry: false },
    mutations: { networkMode: 'always' },
  },
});

export const persister = createAsyncStoragePersister({
  storage: keyValue,
  // A failure since the last good answer stays behind, or the next start would not ask again.
  serialize: ({ clientState, ...client }) => {
    const queries = clientState.queries.map((query) => ({
      ...query,
      state: { ...query.state, status: 'success', error: null },
    }));
    return JSON.stringify({ ...client, clientState: { ...clientState, queries } });
  },
});

export const persistOptions: Omit<PersistQueryClientOptions, 'queryClient'> = {
  persister,
  maxAge: DAY,
  dehydrateOptions: {
    shouldDehydrateQuery: ({ queryKey, state }: Query) =>
      state.data !== undefined && Date.now() - state.dataUpdatedAt < DAY && kept.includes(queryKey[0]),
    shouldDehydrateMutation: () => false,
  },
};
