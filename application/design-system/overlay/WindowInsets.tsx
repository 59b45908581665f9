import { createContext, useContext, type ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets, type EdgeInsets } from 'react-native-safe-area-context';

const WindowInsets = createContext<EdgeInsets | null>(null);

export function KeepWindowInsets({ children }: { children: ReactNode }) {
  return <WindowInsets value={useSafeAreaInsets()}>{children}</WindowInsets>;
}

/** What covers the whole window ends at its edges, although the screen it is written in may end above the tabs. */
export function WithWindowInsets({ children }: { children: ReactNode }) {
  const insets = useContext(WindowInsets);
  return insets ? <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext> : children;
}
