import { Component, Suspense, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Loading } from '@/design-system';

import { LoadFailed } from './LoadFailed';

interface Props {
  children: ReactNode;
}

/** Around every screen: shows that the screen is being loaded, and offers another try when that fails. */
export function ScreenFrame({ children }: { children: ReactElement }) {
  return (
    <Fence>
      <Suspense fallback={<ScreenLoading />}>{children}</Suspense>
    </Fence>
  );
}

function ScreenLoading() {
  return (
    <View style={styles.page}>
      <Loading modalMode text={t('COMMON.LOADING')} />
    </View>
  );
}

class Fence extends Component<Props, { failed: boolean }> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });

  render() {
    if (!this.state.failed) return this.props.children;
    return <LoadFailed onRetry={() => this.setState({ failed: false })} />;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
});
