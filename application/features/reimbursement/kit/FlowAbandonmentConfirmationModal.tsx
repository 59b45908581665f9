import { t, type TextKey } from '@/core/translations';
import { QuestionDialog } from '@/design-system';

interface Props {
  visible: boolean;
  /** Called when the member presses one of the two buttons. With `hasConfirmButtonPressed` they leave. */
  onClose: (how?: { hasConfirmButtonPressed?: boolean }) => void;
  /** Called when the member closes the dialog by its icon or by a press beside it. */
  onDismiss?: () => void;
  onConfirm: () => void;
  primaryText?: TextKey;
}

/** Asks members before they give up what they have entered. */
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
