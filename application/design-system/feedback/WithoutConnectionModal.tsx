import type { ReactNode } from 'react';

import { t } from '@/core/translations';

import { Button } from '../foundation/Button';
import { MessageDialog } from './MessageDialog';

interface WithoutConnectionModalProps {
  visible?: boolean;
  hideModal: () => void;
  /** Buttons in place of the one that closes. */
  children?: ReactNode;
}

/** Tells that a request failed because the phone has no network. */
export function WithoutConnectionModal({ visible, hideModal, children }: WithoutConnectionModalProps) {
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
      {children ?? (
        <Button mode="contained" onPress={hideModal}>
          {t('COMMON.CLOSE')}
        </Button>
      )}
    </MessageDialog>
  );
}
