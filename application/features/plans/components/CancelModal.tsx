import { t } from '@/core/translations';
import { Button, MessageDialog, Modal } from '@/design-system';

interface CancelModalProps {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks before a choice is left without having been made. */
export function CancelModal({ visible, onClose, onConfirm }: CancelModalProps) {
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.DISCARD_CHANGES')}
      onDismiss={onClose}
      iconType="info-filled"
      heading={t('PLAN_BENEFICIARY.DISCARD_CHANGES_MODAL.TITLE')}
      headingWeight={600}
      text={t('PLAN_BENEFICIARY.DISCARD_CHANGES_MODAL.DESCRIPTION')}
      textSize={16}
    >
      <Modal.FooterActionsRow>
        <Button mode="text" onPress={onClose}>
          {t('COMMON.CANCEL')}
        </Button>
        <Button mode="contained" icon="success" onPress={onConfirm}>
          {t('COMMON.CONFIRM')}
        </Button>
      </Modal.FooterActionsRow>
    </MessageDialog>
  );
}
