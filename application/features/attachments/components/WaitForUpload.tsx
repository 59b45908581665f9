import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';

/** For a member who wants to go on while a file is still on its way. */
export function WaitForUpload({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) {
  return (
    <MessageDialog
      visible={visible}
      title={t('REIMBURSEMENT.FILE_UPLOAD.FILE_PROGRESS_MODAL.HEADER')}
      iconType="info"
      icon="timelapse-filled"
      heading={t('REIMBURSEMENT.FILE_UPLOAD.FILE_PROGRESS_MODAL.TITLE')}
      text={t('REIMBURSEMENT.FILE_UPLOAD.FILE_PROGRESS_MODAL.DESCRIPTION')}
      textSize={16}
      onDismiss={onDismiss}
    >
      <Button mode="contained" onPress={onDismiss}>
        {t('COMMON.UNDERSTOOD')}
      </Button>
    </MessageDialog>
  );
}
