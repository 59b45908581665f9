import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import { queryClient } from '@/core/query';
import { AuthContextProvider } from '@/core/session';

import { DynamicThemeProvider, OverlayProvider, ToastProvider } from '..';

/** What every signed-in screen stands in: the wrapper with which tests render one. */
export const InApp = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <DynamicThemeProvider>
      <OverlayProvider>
        <ToastProvider>
          <AuthContextProvider>{children}</AuthContextProvider>
        </ToastProvider>
      </OverlayProvider>
    </DynamicThemeProvider>
  </QueryClientProvider>
);
