import type { UploadProgress } from '@/core/http';
import type { PickedFile } from '@/core/platform/pickers';
import { t, Trans } from '@/core/translations';
import { Text } from '@/design-system';
import { uploads, type Attachment } from '@/features/attachments';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { tell } from '../../kit/events';
import { findLostFile } from '../../kit/findLostFile';
import { reimbursementService } from '../../kit/ReimbursementService';
import { uploadOutcome, UploadStep } from '../../kit/UploadStep';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { InternalRequestInfo } from '../review/InternalRequestInfo';
import { RequestReimbursementStepsTaggingEnum, useStepEvent } from '../stepEvent';
import { currentReceipt, useRequest, useRequestOperations } from '../store';

/** The files of one receipt. */
export function SendDocuments() {
  const { now, changeFiles } = useRequestOperations();
  const { next } = useReimbursementSteps();
  const receipt = useRequest(currentReceipt);
  const isTherapy = useRequest((request) => request.isTherapyJourneyFlow);
  useStepEvent(RequestReimbursementStepsTaggingEnum.ATTACHMENTS);

  const send = async (file: PickedFile, onProgress: (progress: UploadProgress) => void) => {
    const { created } = currentReceipt(now());
    if (!created) return 'failed';
    const parts = { file, 'request-code': created.requestCode, 'protocol-code': created.protocolCode };
    const outcome = uploadOutcome(await reimbursementService().sendFile(parts, onProgress));
    if (typeof outcome === 'string') tell('ERROR_ATTACHING_FILES');
    return outcome;
  };
  const remove = async ({ code }: Attachment) => {
    const answer = await reimbursementService().deleteFile({ attachmentCode: code });
    if (answer.statusCode !== 200) tell('ERROR_PROCEED_REQUEST');
    return answer;
  };
  return (
    <UploadStep
      stage={isTherapy ? { activeStep: 5, totalSteps: 6 } : { activeStep: 4, totalSteps: 5 }}
      title={t('REIMBURSEMENT.FILE_UPLOAD.SECONDARY_HEADER')}
      buttonText={t('REIMBURSEMENT.FILE_UPLOAD.CONTINUE_TO_REVIEW')}
      summary={<InternalRequestInfo receipt={receipt} />}
      notice={<Trans i18nKey="REIMBURSEMENT.REQUEST.UPLOAD_ALERT_TEXT" components={{ 1: <Text weight={700} /> }} />}
      rules={uploads.reimbursement}
      files={receipt.files}
      onChange={changeFiles}
      send={send}
      find={async (name) => {
        const { created, files } = currentReceipt(now());
        return created && findLostFile(created, name, files);
      }}
      remove={remove}
      onBack={() => {
        tell('CLICK_STEP_BACK');
        next(isTherapy ? ReimbursementScreensEnum.THERAPY_PROCEDURES : ReimbursementScreensEnum.RECEIPT_REGISTER);
      }}
      onAdd={() => tell('CLICK_ADD_FILES_ATTACHMENT')}
      onPressContinue={() => tell('CLICK_BUTTON_PROCEED_TO_REVIEW')}
      onMissing={() => tell('ERROR_ATTACHING_FILES')}
      onContinue={() => next(isTherapy ? ReimbursementScreensEnum.THERAPY_REVIEW : ReimbursementScreensEnum.CONFERENCE)}
    />
  );
}
