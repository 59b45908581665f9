import { t } from '@/core/translations';
import { Button, DialogIcon, Modal, ModalContent, Text } from '@/design-system';

interface CancelModalProps {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks before a choice is left without having been made. */
export function CancelModal({ visible, onClose, onConfirm }: CancelModalProps) {
  return (
    <Modal
      visible={visible}
      title={t('COMMON.DISCARD_CHANGES')}
      onDismiss={onClose}
      footer={
        <Modal.FooterActionsRow>
          <Button mode="text" onPress={onClose}>
            {t('COMMON.CANCEL')}
          </Button>
          <Button mode="contained" icon="success" onPress={onConfirm}>
            {t('COMMON.CONFIRM')}
          </Button>
        </Modal.FooterActionsRow>
      }
    >
      <ModalContent style={{ gap: 16 }}>
        <DialogIcon type="info-filled" />
        <Text size={20} lineHeight={28} weight={600} center color="GRAY_DARK">
          {t('PLAN_BENEFICIARY.DISCARD_CHANGES_MODAL.TITLE')}
        </Text>
        <Text size={16} lineHeight={24} center>
          {t('PLAN_BENEFICIARY.DISCARD_CHANGES_MODAL.DESCRIPTION')}
        </Text>
      </ModalContent>
    </Modal>
  );
}
