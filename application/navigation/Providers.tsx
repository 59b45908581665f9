import type { ComponentType, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AuthContextProvider } from '@/core/session';
import { DynamicThemeProvider, OverlayProvider, ToastProvider } from '@/design-system';

type Provider = ComponentType<{ children: ReactNode }>;

/** The states of the whole app, outermost first: each can use the ones before it. */
const appWide: Provider[] = [SafeAreaProvider, OverlayProvider, DynamicThemeProvider, ToastProvider, AuthContextProvider];

export function Providers({ children }: { children: ReactNode }) {
  return appWide.reduceRight((inside, State) => <State>{inside}</State>, children);
}
