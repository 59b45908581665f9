import { t } from '@/core/translations';
import { Button, DialogIcon, Modal, ModalContent, Text } from '@/design-system';

interface Props {
  visible: boolean;
  onConfirmChange: () => void;
  onDismiss: () => void;
}

/** Warns that another plan means leaving what the member is doing. */
export function ChangePlanBeneficiaryModalAlert({ visible, onConfirmChange, onDismiss }: Props) {
  const confirm = () => {
    onConfirmChange();
    onDismiss();
  };
  return (
    <Modal
      visible={visible}
      title={t('SCHEDULE.NOTICE')}
      onDismiss={onDismiss}
      footer={
        <>
          <Button mode="contained" onPress={confirm} style={{ marginBottom: 8 }}>
            {t('SCHEDULE.CHANGE_PLAN')}
          </Button>
          <Button mode="outlined" onPress={onDismiss}>
            {t('COMMON.CANCEL')}
          </Button>
        </>
      }
    >
      <ModalContent style={{ gap: 16 }}>
        <DialogIcon type="info-filled" />
        <Text size={20} lineHeight={28} weight={600} center color="GRAY_DARK">
          {t('COMMON.CHANGE_PLAN_AND_BENEFICIARY_ALERT_TEXT')}
        </Text>
        <Text size={16} lineHeight={24} center>
          {t('COMMON.CHANGE_PLAN_AND_BENEFICIARY_ALERT_DESCRIPTION')}
        </Text>
      </ModalContent>
    </Modal>
  );
}
