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

/** Around every screen: shows that it is being loaded, and offers another try when that fails. */
export function ScreenFrame({ children }: { children: ReactElement }) {
  return (
    <Fence>
      <Suspense fallback={<ScreenLoading />}>{children}</Suspense>
    </Fence>
  );
}

/** Uncovers the app as soon as there is a screen to see. */
export function FirstScreenDrawn() {
  useEffect(hideSplash, []);
  return null;
}

/** Says nothing at first: most screens are there at once. */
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
