import { Component, Suspense, useEffect, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { hideSplash } from '@/core/platform/splash';
import { SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { Loading } from '@/design-system';

import { LoadFailed } from './LoadFailed';
import { useElapsed } from './useElapsed';

interface Props {
  children: ReactNode;
}

/**
 * Stands around every screen. While the screen's code is being loaded it says so, and if that fails it offers another
 * try.
 */
export function ScreenFrame({ children }: { children: ReactElement }) {
  return (
    <Fence>
      <Suspense fallback={<ScreenLoading />}>{children}</Suspense>
    </Fence>
  );
}

/** Drawn beside the first screen: takes away the picture that phones show while an app starts. */
export function FirstScreenDrawn() {
  useEffect(hideSplash, []);
  return null;
}

/** Shown while a screen's code is being loaded. At first it is empty, because most screens are there at once. */
export function ScreenLoading() {
  const isSlow = useElapsed(200);
  return <View style={styles.page}>{isSlow && <Loading modalMode text={t('COMMON.LOADING')} />}</View>;
}

class Fence extends Component<Props, { failed: boolean }> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });

  componentDidCatch(error: unknown) {
    SendError(error);
    hideSplash();
  }

  render() {
    if (!this.state.failed) return this.props.children;
    return <LoadFailed onRetry={() => this.setState({ failed: false })} />;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: '#FFFFFF' },
});
