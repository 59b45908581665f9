import { t } from '@/core/translations';
import { Button, MessageDialog, useProfileWay } from '@/design-system';

interface Props {
  visible: boolean;
  /** Also called before the profile opens. */
  onDismiss: () => void;
}

/** Tells the member that they need a phone and an e-mail address in their profile before they can go on. */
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
