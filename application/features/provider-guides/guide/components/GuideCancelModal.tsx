import { t } from '@/core/translations';
import { QuestionDialog } from '@/design-system';

interface Props {
  visible: boolean;
  /** The guide's name. */
  guide: string;
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks before a search is thrown away. */
export function GuideCancelModal({ visible, guide, onClose, onConfirm }: Props) {
  return (
    <QuestionDialog
      visible={visible}
      title={t('COMMON.CONFIRM_ACTION')}
      iconType="info-filled"
      heading={t('COMPONENTS.GUIDE_CANCEL_MODAL.DISCARD_SEARCH')}
      text={t('COMPONENTS.GUIDE_CANCEL_MODAL.PROCEED_AND_DISCARD_SEARCH', { guide })}
      onDismiss={onClose}
      cancelMode="text"
      confirmIcon="success"
      onConfirm={onConfirm}
    />
  );
}
