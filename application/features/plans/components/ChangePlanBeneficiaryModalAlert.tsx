import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';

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
    <MessageDialog
      visible={visible}
      title={t('SCHEDULE.NOTICE')}
      onDismiss={onDismiss}
      iconType="info-filled"
      heading={t('COMMON.CHANGE_PLAN_AND_BENEFICIARY_ALERT_TEXT')}
      headingWeight={600}
      text={t('COMMON.CHANGE_PLAN_AND_BENEFICIARY_ALERT_DESCRIPTION')}
    >
      <Button mode="contained" onPress={confirm}>
        {t('SCHEDULE.CHANGE_PLAN')}
      </Button>
      <Button mode="outlined" onPress={onDismiss}>
        {t('COMMON.CANCEL')}
      </Button>
    </MessageDialog>
  );
}
