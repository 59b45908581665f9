import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';

interface WithoutConnectionModalProps {
  visible: boolean;
  hideModal: () => void;
}

export function WithoutConnectionModal({ visible, hideModal }: WithoutConnectionModalProps) {
  return (
    <MessageDialog
      visible={visible}
      title={t('LOGIN.WITHOUT_CONNECTION.TITLE')}
      iconType="info"
      icon="signal-cellular-connected"
      heading={t('LOGIN.WITHOUT_CONNECTION.HEADING')}
      text={t('LOGIN.WITHOUT_CONNECTION.TEXT')}
      textSize={16}
      onDismiss={hideModal}
    >
      <Button mode="contained" onPress={hideModal}>
        {t('COMMON.CLOSE')}
      </Button>
    </MessageDialog>
  );
}
