import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { QueryClient, type Query } from '@tanstack/react-query';
import type { PersistQueryClientOptions } from '@tanstack/react-query-persist-client';

import { keyValue } from '@/core/platform/keyValue';

import { QueryKeys } from './QueryKeys';

const HOUR = 3_600_000;

/** One cache for the whole app. */
export const queryClient = new QueryClient({
  defaultOptions: {
    // Without a network a request fails at once and says so. Waiting for its return would leave screens loading, and
    // send a member's changes at a moment they no longer expect.
    // A failure shows at once, with another try beside it: not after four requests.
    queries: { gcTime: 3 * HOUR, networkMode: 'always', retry: false, refetchOnWindowFocus: false },
    mutations: { networkMode: 'always' },
  },
});

export const persister = createAsyncStoragePersister({ storage: keyValue });

export const persistOptions: Omit<PersistQueryClientOptions, 'queryClient'> = {
  persister,
  maxAge: 24 * HOUR,
  dehydrateOptions: {
    shouldDehydrateQuery: ({ queryKey, state }: Query) =>
      state.status === 'success' && queryKey.includes(QueryKeys.GET_HOME_SCHEDULES),
    shouldDehydrateMutation: () => false,
  },
};
