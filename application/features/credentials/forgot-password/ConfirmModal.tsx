import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, DialogIcon, Modal, Text } from '@/design-system';

import { IconRows } from '../kit/IconRows';

interface ConfirmModalProps {
  visible: boolean;
  onClose: () => void;
  onHelp: () => void;
}

/** Says that a code is on its way, and where to look for it. */
export function ConfirmModal({ visible, onClose, onHelp }: ConfirmModalProps) {
  const help = () => {
    onClose();
    onHelp();
  };
  return (
    <Modal
      visible={visible}
      title={t('FORGOT_PASSWORD.CONFIRM_MODAL.TITLE')}
      onDismiss={onClose}
      footer={
        <View style={styles.buttons}>
          <Button mode="contained" onPress={onClose}>
            {t('COMMON.UNDERSTOOD')}
          </Button>
          <Button mode="outlined" onPress={help}>
            {t('FORGOT_PASSWORD.NEED_HELP')}
          </Button>
        </View>
      }
    >
      <View style={styles.body}>
        <View style={styles.head}>
          <DialogIcon type="success" />
          <Text size={20} bold weight={600} center>
            {t('FORGOT_PASSWORD.CONFIRM_MODAL.SUCCESS_TITLE')}
          </Text>
        </View>
        <IconRows
          rows={[
            ['mail-filled', t('FORGOT_PASSWORD.CONFIRM_MODAL.EMAIL_DESCRIPTION')],
            ['dialog-filled', t('FORGOT_PASSWORD.CONFIRM_MODAL.SMS_DESCRIPTION')],
            ['clock-filled', t('FORGOT_PASSWORD.CONFIRM_MODAL.WAIT_DESCRIPTION')],
          ]}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, padding: 16 },
  head: { alignItems: 'center', gap: 16 },
  buttons: { gap: 8 },
});
