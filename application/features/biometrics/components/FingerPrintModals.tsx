import { t } from '@/core/translations';
import { Button, MessageDialog, Modal } from '@/design-system';

interface FingerPrintModalProps {
  visible: boolean;
  onSuccess: () => void;
  onDismiss: () => void;
}

/** Offers to sign in by biometrics from now on. */
export function FingerPrintActiveModal({ visible, onSuccess, onDismiss }: FingerPrintModalProps) {
  return (
    <MessageDialog
      visible={visible}
      title={t('COMPONENTS.ENABLE_FINGERPRINT_MODAL.TITLE')}
      iconType="confirm"
      icon="finger-print"
      heading={t('COMPONENTS.ENABLE_FINGERPRINT_MODAL.TEXT')}
      text={t('COMPONENTS.ENABLE_FINGERPRINT_MODAL.DESCRIPTION')}
      onDismiss={onDismiss}
    >
      <Modal.FooterActionsRow>
        <Modal.FooterActionButton variation="red" onPress={onDismiss}>
          {t('COMPONENTS.ENABLE_FINGERPRINT_MODAL.DENY')}
        </Modal.FooterActionButton>
        <Modal.FooterActionButton mode="contained" icon="success" onPress={onSuccess}>
          {t('COMMON.ENABLE')}
        </Modal.FooterActionButton>
      </Modal.FooterActionsRow>
    </MessageDialog>
  );
}

/** Tells that biometric sign-in is on. */
export function FingerPrintModal({ visible, onSuccess, onDismiss }: FingerPrintModalProps) {
  return (
    <MessageDialog
      visible={visible}
      title={t('ACTIVE_FINGERPRINT.MODAL_SUCCESS.TITLE')}
      iconType="success"
      icon="finger-print"
      heading={t('ACTIVE_FINGERPRINT.MODAL_SUCCESS.SUBTITLE')}
      text={t('ACTIVE_FINGERPRINT.MODAL_SUCCESS.DESCRIPTION')}
      onDismiss={onDismiss}
    >
      <Button mode="contained" onPress={onSuccess}>
        {t('COMMON.UNDERSTOOD')}
      </Button>
    </MessageDialog>
  );
}
