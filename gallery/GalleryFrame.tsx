import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { OverlayProvider, ToastProvider } from '@/design-system/overlay';
import { DynamicThemeProvider } from '@/design-system/theme';

/** What shared components need around them: theme, overlays, toasts. */
export function GalleryFrame({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider>
      <DynamicThemeProvider>
        <OverlayProvider>
          <ToastProvider>{children}</ToastProvider>
        </OverlayProvider>
      </DynamicThemeProvider>
    </SafeAreaProvider>
  );
}
