import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';

interface Props {
  visible: boolean;
  /** Waiting does not help: the file has to be sent again. */
  hasFailed?: boolean;
  onDismiss: () => void;
}

/** For a member who wants to go on while a file is still on its way. */
export function WaitForUpload({ visible, hasFailed = false, onDismiss }: Props) {
  return (
    <MessageDialog
      visible={visible}
      title={t('REIMBURSEMENT.FILE_UPLOAD.FILE_PROGRESS_MODAL.HEADER')}
      iconType="info"
      icon={hasFailed ? 'info-filled' : 'timelapse-filled'}
      heading={t(
        hasFailed
          ? 'REIMBURSEMENT.FILE_UPLOAD.FILE_FAILED_MODAL.TITLE'
          : 'REIMBURSEMENT.FILE_UPLOAD.FILE_PROGRESS_MODAL.TITLE',
      )}
      text={t(
        hasFailed
          ? 'REIMBURSEMENT.FILE_UPLOAD.FILE_FAILED_MODAL.DESCRIPTION'
          : 'REIMBURSEMENT.FILE_UPLOAD.FILE_PROGRESS_MODAL.DESCRIPTION',
      )}
      textSize={16}
      onDismiss={onDismiss}
    >
      <Button mode="contained" onPress={onDismiss}>
        {t('COMMON.UNDERSTOOD')}
      </Button>
    </MessageDialog>
  );
}
