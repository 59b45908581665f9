import { t } from '@/core/translations';
import { Button, MessageDialog, useProfileWay } from '@/design-system';

interface Props {
  visible: boolean;
  /** Also called before the way to the profile is taken. */
  onDismiss: () => void;
}

/** The profile lacks a phone or an e-mail address, and without them a flow doesn't go on. */
export function CantProccedModal({ visible, onDismiss }: Props) {
  const goToProfile = useProfileWay();
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('REIMBURSEMENT.EMAIL_OR_PHONE_EMPTY_MODAL.TITLE')}
      text={t('REIMBURSEMENT.EMAIL_OR_PHONE_EMPTY_MODAL.DESCRIPTION')}
      color="GRAY_DARK"
      onDismiss={onDismiss}
    >
      <Button
        mode="contained"
        onPress={() => {
          onDismiss();
          goToProfile();
        }}
      >
        {t('REIMBURSEMENT.EMAIL_OR_PHONE_EMPTY_MODAL.GO_TO_EDIT')}
      </Button>
    </MessageDialog>
  );
}
