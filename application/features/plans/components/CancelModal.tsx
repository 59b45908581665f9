import { t } from '@/core/translations';
import { QuestionDialog } from '@/design-system';

interface CancelModalProps {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks before a choice is left without having been made. */
export function CancelModal({ visible, onClose, onConfirm }: CancelModalProps) {
  return (
    <QuestionDialog
      visible={visible}
      title={t('COMMON.DISCARD_CHANGES')}
      onDismiss={onClose}
      iconType="info-filled"
      heading={t('PLAN_BENEFICIARY.DISCARD_CHANGES_MODAL.TITLE')}
      headingWeight={600}
      text={t('PLAN_BENEFICIARY.DISCARD_CHANGES_MODAL.DESCRIPTION')}
      cancelMode="text"
      confirmIcon="success"
      onConfirm={onConfirm}
    />
  );
}
