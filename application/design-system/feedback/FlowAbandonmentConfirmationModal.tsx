import { t } from '@/core/translations';

import { Modal } from '../overlay/Modal';
import { MessageDialog } from './MessageDialog';

export interface FlowAbandonmentConfirmationModalProps {
  visible: boolean;
  onClose: () => void;
  /** Called once the dialog is closed. */
  onConfirm: () => void;
}

/** Asks before a form is left with changes that nobody saved. */
export function FlowAbandonmentConfirmationModal({
  visible,
  onClose,
  onConfirm,
}: FlowAbandonmentConfirmationModalProps) {
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.CONFIRM_ACTION')}
      iconType="confirm"
      heading={t('REGISTRATION_DATA_MY_PROFILE.MODAL.FLOW_ABANDONMENT_CONFIRMATION_MODAL.TEXT')}
      text={t('REGISTRATION_DATA_MY_PROFILE.MODAL.FLOW_ABANDONMENT_CONFIRMATION_MODAL.DESCRIPTION')}
      textSize={16}
      onDismiss={onClose}
    >
      <Modal.FooterActionsRow>
        <Modal.FooterActionButton mode="outlined" onPress={onClose}>
          {t('COMMON.CANCEL')}
        </Modal.FooterActionButton>
        <Modal.FooterActionButton
          mode="contained"
          icon="success"
          onPress={() => {
            onClose();
            onConfirm();
          }}
        >
          {t('COMMON.CONFIRM')}
        </Modal.FooterActionButton>
      </Modal.FooterActionsRow>
    </MessageDialog>
  );
}
