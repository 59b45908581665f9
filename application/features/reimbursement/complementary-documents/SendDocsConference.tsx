import { t } from '@/core/translations';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { ReviewStep } from '../kit/ReviewStep';
import { useUnexpectedErrorModalReimbursement } from '../kit/UnexpectedError';
import { useReimbursementSteps } from '../kit/useReimbursementSteps';
import { tell } from './events';
import { SendingAdditionalDocumentsService } from './SendingAdditionalDocumentsService';
import { useKnown, useNeeded } from './store';
import { stage, supplementLook } from './SupplementStep';

/** All that was sent, before the request for documents is closed. */
export function SendDocsConference() {
  const { next } = useReimbursementSteps();
  const showError = useUnexpectedErrorModalReimbursement();
  const created = useNeeded('created');
  const contacts = useKnown((known) => known.contacts);
  const files = useKnown((known) => known.files);
  return (
    <ReviewStep
      flow={supplementLook}
      stage={stage(4)}
      title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REQUEST_REVIEW')}
      label={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REQUEST')}
      name={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REGISTERED_REQUEST')}
      request={created.request}
      sections={[
        { title: t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.DESCRIPTION'), text: created.observations },
        {
          title: t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.ATTACHMENTS'),
          data: files.map(({ name }) => ['upload-file-filled', name]),
          onEdit: () => next(ReimbursementScreensEnum.SEND_DOCUMENTS),
        },
      ]}
      contacts={contacts}
      buttonText={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.FINALIZE_REQUEST')}
      send={() => new SendingAdditionalDocumentsService().patchRequest(created)}
      onFailed={() => {
        showError();
        tell('CLICK_FINISH_SEND_DOCS');
      }}
      ending="send-complementary-document"
      onDone={() => tell('CLICK_FINISH_SEND_DOCS')}
    />
  );
}
