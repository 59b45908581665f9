import { t } from '@/core/translations';
import { formatPersonName } from '@/core/utils';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { ReviewStep } from '../../kit/ReviewStep';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { estimateLook, PreviewRequestStepsValuesEnum, tell, useStepEvent } from '../events';
import { previewReimbursementService } from '../PreviewReimbursementService';
import { useKnown, useNeeded } from '../store';

/** The whole case, before it is sent. */
export function Conference() {
  const { next } = useReimbursementSteps();
  const created = useNeeded('created');
  const contacts = useKnown((known) => known.contacts);
  const files = useKnown((known) => known.files);
  useStepEvent(PreviewRequestStepsValuesEnum.REVIEW);
  const change = (step: string, event: Parameters<typeof tell>[0]) => () => {
    void tell(event);
    next(step);
  };
  return (
    <ReviewStep
      flow={estimateLook}
      stage={{ activeStep: 4, totalSteps: 4 }}
      title={t('REIMBURSEMENT.SOLICITATION_REVIEW')}
      label={t('REIMBURSEMENT.SOLICITATION')}
      name={t('REIMBURSEMENT.PREVIEW_REQUEST_CONFERENCE.REGISTERED_SOLICITATION')}
      request={created.request}
      sections={[
        {
          title: t('REIMBURSEMENT.FILE_UPLOAD.PATIENT_DATA'),
          data: [
            ['person-filled', formatPersonName(created.patientName)],
            ['stethoscope', created.modality],
          ],
          onEdit: change(ReimbursementScreensEnum.TYPE_REQUEST_FORM, 'CLICK_CHANGE_PATIENT_DATA'),
        },
        { title: t('COMMON.DESCRIPTION'), text: created.description, isJoined: true },
        {
          title: t('REIMBURSEMENT.ATTACHMENTS'),
          data: files.map(({ name }) => ['upload-file-filled', name]),
          onEdit: change(ReimbursementScreensEnum.SEND_DOCUMENTS, 'CLICK_CHANGE_ATTACHMENTS'),
        },
      ]}
      contacts={contacts}
      buttonText={t('REIMBURSEMENT.CONFERENCE.CONFIRMATION_BUTTON')}
      send={() => {
        void tell('CLICK_BUTTON_FINISH_REQUEST');
        return previewReimbursementService().completionPreviewRequest(created);
      }}
      ending="preview-request"
      number={String(created.request)}
    />
  );
}
