import type { RefObject } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { openAppSettings } from '@/core/platform/location';
import { SendError } from '@/core/reporting';
import { t, Trans } from '@/core/translations';
import { BottomDrawer, Button, Text, useTheme, type BottomDrawerHandle } from '@/design-system';

const android = [
  'WALKTHROUGH_ACTIVE_LOCATION.ANDROID.STEP_ONE',
  'WALKTHROUGH_ACTIVE_LOCATION.ANDROID.STEP_TWO',
  'WALKTHROUGH_ACTIVE_LOCATION.ANDROID.STEP_THREE',
  'WALKTHROUGH_ACTIVE_LOCATION.ANDROID.STEP_FOUR',
] as const;
const ios = [
  'WALKTHROUGH_ACTIVE_LOCATION.IOS.STEP_ONE',
  'WALKTHROUGH_ACTIVE_LOCATION.IOS.STEP_TWO',
  'WALKTHROUGH_ACTIVE_LOCATION.IOS.STEP_THREE',
  'WALKTHROUGH_ACTIVE_LOCATION.IOS.STEP_FOUR',
] as const;

interface Props {
  modalRef: RefObject<BottomDrawerHandle | null>;
  onSelectManualLocation: () => void;
}

/** How to let the app know where the phone is, once only its settings can. */
export function WalkThroughActiveLocation({ modalRef, onSelectManualLocation }: Props) {
  const { colors } = useTheme();
  const close = () => modalRef.current?.close();
  const openSettings = () => {
    close();
    openAppSettings().catch(SendError);
  };
  const selectManually = () => {
    close();
    onSelectManualLocation();
  };
  return (
    <BottomDrawer
      modalRef={modalRef}
      HeaderComponent={
        <BottomDrawer.Header onClose={close}>{t('WALKTHROUGH_ACTIVE_LOCATION.TITLE')}</BottomDrawer.Header>
      }
      FooterComponent={
        <View style={styles.footer}>
          <Button mode="contained" onPress={openSettings}>
            {t('WALKTHROUGH_ACTIVE_LOCATION.GO_TO_INFO')}
          </Button>
          <Button mode="outlined" onPress={selectManually}>
            {t('WALKTHROUGH_ACTIVE_LOCATION.SELECT_MANUAL')}
          </Button>
        </View>
      }
    >
      <View style={styles.steps}>
        <Text weight={600}>{t('WALKTHROUGH_ACTIVE_LOCATION.DESCRIPTION')}</Text>
        {(Platform.OS === 'android' ? android : ios).map((step, index) => (
          <View key={step} style={styles.step}>
            <View style={[styles.bullet, { backgroundColor: colors.PRIMARY }]}>
              <Text weight={600} color="WHITE" maxFontSizeMultiplier={1.2}>
                {index + 1}
              </Text>
            </View>
            <Text wrap>
              <Trans i18nKey={step} components={{ 1: <Text weight={600} /> }} />
            </Text>
          </View>
        ))}
      </View>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  steps: { padding: 16, gap: 16 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bullet: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  footer: { padding: 16, gap: 8 },
});
