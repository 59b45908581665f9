import { Component, Suspense, useEffect, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { hideSplash } from '@/core/platform/splash';
import { SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { Loading } from '@/design-system';

import { LoadFailed } from './LoadFailed';
import { Navigators } from './names';

interface Props {
  children: ReactNode;
}

/** Around every screen: shows that it is being loaded, and offers another try when that fails. */
export function ScreenFrame({ children, route }: { children: ReactElement; route?: { name: string } }) {
  return (
    <Fence>
      <Suspense fallback={<ScreenLoading />}>
        {children}
        {/* the tabs are not a screen: their first one is */}
        {route?.name !== Navigators.TAB_NAVIGATOR && <FirstScreenDrawn />}
      </Suspense>
    </Fence>
  );
}

function FirstScreenDrawn() {
  useEffect(hideSplash, []);
  return null;
}

export function ScreenLoading() {
  return (
    <View style={styles.page}>
      <Loading modalMode text={t('COMMON.LOADING')} />
    </View>
  );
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
  page: { flex: 1, justifyContent: 'center' },
});
