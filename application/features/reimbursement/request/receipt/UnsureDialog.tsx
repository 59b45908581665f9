import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';

/** What the member wanted with a receipt of which nobody can tell whether the protocol holds it. */
export type UnsureAbout = 'SAVING' | 'GIVING_UP';

interface Props {
  about: UnsureAbout;
  onClose: () => void;
  /** Once more, or blindly: without finding out first. */
  onChoose: (isBlind: boolean) => void;
}

export function UnsureDialog({ about, onClose, onChoose }: Props) {
  const choose = (isBlind: boolean) => () => {
    onClose();
    onChoose(isBlind);
  };
  return (
    <MessageDialog
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('REIMBURSEMENT.UNSURE_RECEIPT.TITLE')}
      text={t(`REIMBURSEMENT.UNSURE_RECEIPT.${about}.TEXT`)}
      textSize={16}
      onDismiss={onClose}
    >
      <Button mode="contained" onPress={choose(false)}>
        {t('REIMBURSEMENT.GENERIC_ERROR_MODAL.TRY_AGAIN')}
      </Button>
      <Button mode="outlined" onPress={choose(true)}>
        {t(`REIMBURSEMENT.UNSURE_RECEIPT.${about}.ANYWAY`)}
      </Button>
    </MessageDialog>
  );
}
