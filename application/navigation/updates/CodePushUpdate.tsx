import { useCallback, useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { companyLogo, Picture, Spinner, Text } from '@/design-system';

import { LoadFailed } from '../LoadFailed';
import { useCodePush } from './useCodePush';

/** Installs a mandatory update. `onNotNeeded` is called if it has been withdrawn meanwhile. */
export function CodePushUpdate({ onNotNeeded }: { onNotNeeded: () => void }) {
  const { top } = useSafeAreaInsets();
  const { downloadStatus, handleMandatoryUpdate } = useCodePush();
  const update = useCallback(async () => {
    if (!(await handleMandatoryUpdate())) onNotNeeded();
  }, [handleMandatoryUpdate, onNotNeeded]);
  useEffect(() => void update(), [update]);

  if (downloadStatus === loadingStatesEnum.ERROR) return <LoadFailed onRetry={() => void update()} />;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <StatusBar barStyle="dark-content" backgroundColor="white" />
      <Spinner size={84} />
      <View style={styles.box} role="status">
        <Picture image={companyLogo.logo} />
        <Text center size={16}>
          {t('CODE_PUSH_UPDATE.OPTIMIZING_APP')}
        </Text>
        <Text center bold size={16}>
          {t('CODE_PUSH_UPDATE.DONT_CLOSE_APP')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 90, padding: 16, backgroundColor: '#FFFFFF' },
  box: { alignItems: 'center', gap: 16 },
});
