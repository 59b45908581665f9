import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';

import { useChangeAccessPermission } from './useAccessPermission';

interface RevokeDialogsProps {
  isHolder: boolean;
  onClose: () => void;
}

/** Asks before the company's access is taken back, and tells when that did not work. */
export function RevokeDialogs({ isHolder, onClose }: RevokeDialogsProps) {
  const { change, isChanging, hasFailed, forgetFailure } = useChangeAccessPermission();
  return (
    <>
      <MessageDialog
        title={t('ACCOUNT_OPTIONS.DISABLE_ACCESS_PERMISSION_MODAL.CONFIRMATION')}
        iconType="confirm"
        icon="computer-filled"
        heading={t('ACCOUNT_OPTIONS.DISABLE_ACCESS_PERMISSION_MODAL.ARE_YOU_SURE_YOU_WANT')}
        text={t(
          isHolder
            ? 'ACCOUNT_OPTIONS.DISABLE_ACCESS_PERMISSION_MODAL.BY_PROCEEDING_HOLDER'
            : 'ACCOUNT_OPTIONS.DISABLE_ACCESS_PERMISSION_MODAL.BY_PROCEEDING_DEPENDENT',
        )}
        onDismiss={onClose}
      >
        <Button mode="contained" loading={isChanging} onPress={() => change(false, onClose)}>
          {t('ACCOUNT_OPTIONS.DISABLE_ACCESS_PERMISSION_MODAL.DISABLE_AUTHORIZATION')}
        </Button>
        <Button mode="outlined" disabled={isChanging} onPress={onClose}>
          {t('COMMON.CANCEL')}
        </Button>
      </MessageDialog>
      <MessageDialog
        visible={hasFailed}
        title={t('COMMON.WARNING')}
        iconType="info-filled"
        heading={t('ACCESS_PERMISSION.UNABLE_TO_PROCEED')}
        text={t('ACCESS_PERMISSION.ERROR_OCCURED_WHILE_PROCESSING')}
      >
        <Button mode="contained" onPress={forgetFailure}>
          {t('COMMON.CLOSE')}
        </Button>
      </MessageDialog>
    </>
  );
}
