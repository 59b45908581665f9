import { t } from '@/core/translations';

import { QuestionDialog } from './QuestionDialog';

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
    <QuestionDialog
      visible={visible}
      title={t('COMMON.CONFIRM_ACTION')}
      iconType="confirm"
      heading={t('REGISTRATION_DATA_MY_PROFILE.MODAL.FLOW_ABANDONMENT_CONFIRMATION_MODAL.TEXT')}
      text={t('REGISTRATION_DATA_MY_PROFILE.MODAL.FLOW_ABANDONMENT_CONFIRMATION_MODAL.DESCRIPTION')}
      onDismiss={onClose}
      confirmIcon="success"
      onConfirm={() => {
        onClose();
        onConfirm();
      }}
    />
  );
}
