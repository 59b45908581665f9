import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { useEffect, type PropsWithChildren } from 'react';

import { persistOptions, queryClient } from './queryClient';
import { followReturns } from './renewal';

export function PersistentReactQueryProvider({ children }: PropsWithChildren) {
  useEffect(followReturns, []);
  return (
    <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
      {children}
    </PersistQueryClientProvider>
  );
}
