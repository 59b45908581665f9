import { t } from '@/core/translations';
import { Button, MessageDialog, Modal } from '@/design-system';

interface ModalFingerPrintProps {
  type: 'disable' | 'disable-success';
  visible: boolean;
  title: string;
  text: string;
  description: string;
  onSuccess: () => void;
  onCancel: () => void;
}

/** Asks before biometric sign-in is switched off, and tells afterwards that it is. */
export function ModalFingerPrint({ type, text, description, onSuccess, onCancel, ...dialog }: ModalFingerPrintProps) {
  return (
    <MessageDialog
      iconType="confirm"
      icon="finger-print"
      heading={text}
      text={description}
      onDismiss={onCancel}
      {...dialog}
    >
      {type === 'disable' ? (
        <Modal.FooterActionsRow>
          <Modal.FooterActionButton onPress={onCancel}>{t('COMMON.CANCEL')}</Modal.FooterActionButton>
          <Modal.FooterActionButton mode="outlined" variation="red" onPress={onSuccess}>
            {t('ACCOUNT_OPTIONS.FINGERPRINT_MODAL_ADVICE.DISABLE')}
          </Modal.FooterActionButton>
        </Modal.FooterActionsRow>
      ) : (
        <Button mode="contained" onPress={onSuccess}>
          {t('COMMON.UNDERSTOOD')}
        </Button>
      )}
    </MessageDialog>
  );
}
