import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

interface Props {
  visible: boolean;
  /** Also called before the profile opens. */
  onDismiss: () => void;
}

/** Tells the member that they need a phone and an e-mail address in their profile before they can go on. */
export function CantProccedModal({ visible, onDismiss }: Props) {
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
          goTo(Screens.ACCOUNT_OPTIONS);
        }}
      >
        {t('REIMBURSEMENT.EMAIL_OR_PHONE_EMPTY_MODAL.GO_TO_EDIT')}
      </Button>
    </MessageDialog>
  );
}
