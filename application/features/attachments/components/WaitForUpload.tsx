import { t } from '@/core/translations';
import { MessageDialog } from '@/design-system';

import type { Attachments } from '../useAttachments';

/** For a member who wants to go on while a file is on its way. */
export const WaitForUpload = ({ attachments: { isWaiting, stopWaiting } }: { attachments: Attachments }) => (
  <MessageDialog
    visible={isWaiting}
    title={t('REIMBURSEMENT.FILE_UPLOAD.FILE_PROGRESS_MODAL.HEADER')}
    iconType="info"
    icon="timelapse-filled"
    heading={t('REIMBURSEMENT.FILE_UPLOAD.FILE_PROGRESS_MODAL.TITLE')}
    text={t('REIMBURSEMENT.FILE_UPLOAD.FILE_PROGRESS_MODAL.DESCRIPTION')}
    onDismiss={stopWaiting}
  />
);
