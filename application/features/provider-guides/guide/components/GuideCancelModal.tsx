import { t } from '@/core/translations';
import { MessageDialog, Modal } from '@/design-system';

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
    <MessageDialog
      visible={visible}
      title={t('COMMON.CONFIRM_ACTION')}
      iconType="info-filled"
      heading={t('COMPONENTS.GUIDE_CANCEL_MODAL.DISCARD_SEARCH')}
      text={t('COMPONENTS.GUIDE_CANCEL_MODAL.PROCEED_AND_DISCARD_SEARCH', { guide })}
      textSize={16}
      onDismiss={onClose}
    >
      <Modal.FooterActionsRow>
        <Modal.FooterActionButton mode="text" onPress={onClose}>
          {t('COMMON.CANCEL')}
        </Modal.FooterActionButton>
        <Modal.FooterActionButton mode="contained" icon="success" onPress={onConfirm}>
          {t('COMMON.CONFIRM')}
        </Modal.FooterActionButton>
      </Modal.FooterActionsRow>
    </MessageDialog>
  );
}
