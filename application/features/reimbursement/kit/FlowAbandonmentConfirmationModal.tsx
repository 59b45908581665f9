import { t, type TextKey } from '@/core/translations';
import { QuestionDialog } from '@/design-system';

interface Props {
  visible: boolean;
  /** By the button that stays, or told that the other one was pressed. */
  onClose: (how?: { hasConfirmButtonPressed?: boolean }) => void;
  /** By the icon of the title or beside the dialog. */
  onDismiss?: () => void;
  onConfirm: () => void;
  primaryText?: TextKey;
}

/** Asks before what was entered is given up. */
export function FlowAbandonmentConfirmationModal({
  visible,
  onClose,
  onDismiss = onClose,
  onConfirm,
  primaryText = 'REIMBURSEMENT.FLOW_ABANDONMENT_CONFIRMATION_MODAL.TEXT',
}: Props) {
  return (
    <QuestionDialog
      visible={visible}
      title={t('REIMBURSEMENT.FLOW_ABANDONMENT_CONFIRMATION_MODAL.REQUEST_TITLE')}
      iconType="confirm"
      heading={t(primaryText)}
      text={t('REIMBURSEMENT.FLOW_ABANDONMENT_CONFIRMATION_MODAL.DESCRIPTION')}
      onDismiss={() => onDismiss()}
      onCancel={() => onClose()}
      cancelLabel={t('COMMON.NO_AND_BACK')}
      onConfirm={() => {
        onClose({ hasConfirmButtonPressed: true });
        onConfirm();
      }}
    />
  );
}
