import { t } from '@/core/translations';

import { Button } from '../foundation/Button';
import { MessageDialog } from './MessageDialog';

interface WithoutConnectionModalProps {
  visible?: boolean;
  hideModal: () => void;
}

/** Tells that a request failed because the phone has no network. */
export function WithoutConnectionModal({ visible, hideModal }: WithoutConnectionModalProps) {
  return (
    <MessageDialog
      visible={visible}
      title={t('WITHOUT_CONNECTION.TITLE')}
      iconType="info"
      icon="signal-cellular-connected"
      heading={t('WITHOUT_CONNECTION.HEADING')}
      text={t('WITHOUT_CONNECTION.TEXT')}
      onDismiss={hideModal}
    >
      <Button mode="contained" onPress={hideModal}>
        {t('COMMON.CLOSE')}
      </Button>
    </MessageDialog>
  );
}
