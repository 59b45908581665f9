import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';

interface UpdateDataModalProps {
  visible: boolean;
  onClose: () => void;
  onBack: () => void;
  onHelp: () => void;
}

/** No code can reach a member without contacts: only people can help. */
export function UpdateDataModal({ visible, onClose, onBack, onHelp }: UpdateDataModalProps) {
  const leave = (go: () => void) => () => {
    onClose();
    go();
  };
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('FORGOT_PASSWORD.UPDATE_DATA_MODAL.TITLE')}
      text={t('FORGOT_PASSWORD.UPDATE_DATA_MODAL.DESCRIPTION')}
    >
      <Button mode="contained" onPress={leave(onHelp)}>
        {t('FORGOT_PASSWORD.UPDATE_DATA_MODAL.NEED_HELP')}
      </Button>
      <Button mode="outlined" onPress={leave(onBack)}>
        {t('FORGOT_PASSWORD.UPDATE_DATA_MODAL.BACK')}
      </Button>
    </MessageDialog>
  );
}
