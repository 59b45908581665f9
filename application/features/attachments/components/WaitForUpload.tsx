import { t } from '@/core/translations';
import { MessageDialog } from '@/design-system';

import type { Attachments } from '../useAttachments';

/** For a member who wants to go on while a file that they chose is still missing. */
export function WaitForUpload({ attachments }: { attachments: Attachments }) {
  const { hindrance, goBackToFiles, isOnItsWay, pending } = attachments;
  const isWaiting = hindrance === 'onItsWay' && isOnItsWay;
  // What was on its way when they pressed may have failed meanwhile, or is settled.
  if (!hindrance || (hindrance === 'onItsWay' && !isOnItsWay && !pending)) return null;
  const reason = hindrance === 'onItsWay' || hindrance === 'failed' ? undefined : hindrance;
  return (
    <MessageDialog
      title={t('REIMBURSEMENT.FILE_UPLOAD.FILE_PROGRESS_MODAL.HEADER')}
      iconType="info"
      icon={isWaiting ? 'timelapse-filled' : 'info-filled'}
      heading={t(
        isWaiting
          ? 'REIMBURSEMENT.FILE_UPLOAD.FILE_PROGRESS_MODAL.TITLE'
          : 'REIMBURSEMENT.FILE_UPLOAD.FILE_FAILED_MODAL.TITLE',
      )}
      text={t(
        isWaiting
          ? 'REIMBURSEMENT.FILE_UPLOAD.FILE_PROGRESS_MODAL.DESCRIPTION'
          : (reason ?? 'REIMBURSEMENT.FILE_UPLOAD.FILE_FAILED_MODAL.DESCRIPTION'),
      )}
      onDismiss={goBackToFiles}
    />
  );
}
