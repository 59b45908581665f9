import { Platform, StyleSheet, View } from 'react-native';

import { openAppSettings } from '@/core/platform/location';
import { SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { CrvDivider, Icon, Modal, Text, useTheme, type IconName } from '@/design-system';

interface Props {
  activeModal: boolean;
  dismissModal: () => void;
  onOpenDeviceSettings?: () => void;
}

/** How to let the app know the location, in the phone's own settings. */
export function LocationModal({ activeModal, dismissModal, onOpenDeviceSettings }: Props) {
  const isIos = Platform.OS === 'ios';
  const openSettings = () => {
    onOpenDeviceSettings?.();
    openAppSettings().catch(SendError);
  };
  return (
    <Modal
      visible={activeModal}
      title={t('COMMON.ALLOW_LOCATION')}
      onDismiss={dismissModal}
      footer={
        <Modal.FooterActionsRow>
          <Modal.FooterActionButton mode="outlined" onPress={dismissModal}>
            {t('COMPONENTS.LOCATION_MODAL.NOT_NOW')}
          </Modal.FooterActionButton>
          <Modal.FooterActionButton mode="contained" onPress={openSettings}>
            {t('COMPONENTS.LOCATION_MODAL.GO_SETTINGS')}
          </Modal.FooterActionButton>
        </Modal.FooterActionsRow>
      }
    >
      <View style={styles.body}>
        <Text size={16}>{t('COMPONENTS.LOCATION_MODAL.ALLOW_AUTOMATICALLY_SELECT_REGION')}</Text>
        <Step icon="near-me-filled">
          {t(isIos ? 'COMPONENTS.LOCATION_MODAL.SELECT_LOCATION' : 'COMPONENTS.LOCATION_MODAL.TAP_PERMISSIONS')}
        </Step>
        <CrvDivider />
        <Step icon="check-circle-outline-filled">
          {t(isIos ? 'COMPONENTS.LOCATION_MODAL.ALWAYS_WHILE_USING' : 'COMPONENTS.LOCATION_MODAL.ONLY_USE_APP')}
        </Step>
      </View>
    </Modal>
  );
}

function Step({ icon, children }: { icon: IconName; children: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.step}>
      <Icon name={icon} size={24} color={colors.PRIMARY} />
      <Text wrap size={16}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { padding: 24, gap: 16 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
