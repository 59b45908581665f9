import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';
import { goHome } from '@/navigation/moves';

interface Props {
  visible: boolean;
  onClose: () => void;
}

/** The phone's place is not to be had. The member goes on with one chosen by hand. */
export function ServiceOutModal({ visible, onClose }: Props) {
  const leave = () => {
    onClose();
    goHome();
  };
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.ATTENTION')}
      iconType="info-filled"
      heading={t('COMPONENTS.SERVICE_OUT_MODAL.TITLE')}
      headingWeight={600}
      text={t('COMPONENTS.SERVICE_OUT_MODAL.DESCRIPTION').trim()}
      onDismiss={onClose}
    >
      <Button mode="contained" onPress={onClose}>
        {t('COMMON.RETRY')}
      </Button>
      <Button mode="outlined" onPress={leave}>
        {t('COMMON.BACK_TO_HOME')}
      </Button>
    </MessageDialog>
  );
}
