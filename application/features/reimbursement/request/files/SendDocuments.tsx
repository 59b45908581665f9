import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { code, object } from '@/core/fields';
import type { UploadProgress } from '@/core/http';
import type { PickedFile } from '@/core/platform/pickers';
import { t, Trans } from '@/core/translations';
import { Button, Text, WarningAlert } from '@/design-system';
import {
  AddAttachment,
  AttachmentList,
  outcomeOf,
  uploads,
  useAttachments,
  WaitForUpload,
  type Attachment,
} from '@/features/attachments';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { tell } from '../../kit/events';
import { Header } from '../../kit/Header';
import { reimbursementService } from '../../kit/ReimbursementService';
import { StepFrame } from '../../kit/StepFrame';
import { InternalRequestInfo } from '../review/InternalRequestInfo';
import { storedFiles } from './storedFiles';
import { RequestReimbursementStepsTaggingEnum, useStepEvent } from '../stepEvent';
import { currentReceipt, useRequest, useRequestOperations } from '../store';
import { useMoves } from '../../kit/useMoves';

const stored = object({ content: object({ attachmentCode: code }) });

function codeIn(body: unknown) {
  try {
    return stored.read(body, 'attachment').content.attachmentCode;
  } catch {
    return undefined;
  }
}

/** The files of one receipt, each sent as it is picked. */
export function SendDocuments() {
  const { now, changeFiles } = useRequestOperations();
  const { next } = useMoves();
  const receipt = useRequest(currentReceipt);
  const isTherapy = useRequest((request) => request.isTherapyJourneyFlow);
  const [isWaiting, setIsWaiting] = useState(false);
  const [isMissing, setIsMissing] = useState(false);
  useStepEvent(RequestReimbursementStepsTaggingEnum.ATTACHMENTS);

  const send = async (file: PickedFile, onProgress: (progress: UploadProgress) => void) => {
    const { created } = currentReceipt(now());
    if (!created) return 'failed';
    const parts = { file, 'request-code': created.requestCode, 'protocol-code': created.protocolCode };
    const { statusCode, body } = await reimbursementService().sendFile(parts, onProgress);
    let outcome = outcomeOf(statusCode, codeIn(body));
    if (outcome === 'unknown') {
      const known = currentReceipt(now()).files.map((one) => String(one.code));
      const stored = (await storedFiles(created))?.find(
        ({ name, attachmentCode }) => name === file.name && !known.includes(String(attachmentCode)),
      );
      if (stored) outcome = { code: stored.attachmentCode };
    }
    if (typeof outcome === 'string') tell('ERROR_ATTACHING_FILES');
    else setIsMissing(false);
    return outcome;
  };
  const remove = async ({ code: attachmentCode }: Attachment) => {
    const { statusCode } = await reimbursementService().deleteFile({ attachmentCode });
    if (statusCode === 200) return true;
    const { created } = currentReceipt(now());
    const stored = created && (await storedFiles(created));
    if (stored?.every((one) => String(one.attachmentCode) !== String(attachmentCode))) return true;
    tell('ERROR_PROCEED_REQUEST');
    return false;
  };
  const attachments = useAttachments({
    rules: uploads.reimbursement,
    files: receipt.files,
    onChange: changeFiles,
    send,
    remove,
  });
  const goOn = () => {
    tell('CLICK_BUTTON_PROCEED_TO_REVIEW');
    if (attachments.isSending) return setIsWaiting(true);
    if (receipt.files.length === 0) {
      tell('ERROR_ATTACHING_FILES');
      return setIsMissing(true);
    }
    next(isTherapy ? ReimbursementScreensEnum.THERAPY_REVIEW : ReimbursementScreensEnum.CONFERENCE);
  };
  const back = () => {
    if (attachments.isSending) return setIsWaiting(true);
    tell('CLICK_STEP_BACK');
    next(isTherapy ? ReimbursementScreensEnum.THERAPY_PROCEDURES : ReimbursementScreensEnum.RECEIPT_REGISTER);
  };
  return (
    <StepFrame
      stage={isTherapy ? { activeStep: 5, totalSteps: 6 } : { activeStep: 4, totalSteps: 5 }}
      onBack={back}
      footer={
        <Button mode="contained" onPress={goOn}>
          {t('REIMBURSEMENT.FILE_UPLOAD.CONTINUE_TO_REVIEW')}
        </Button>
      }
    >
      <Header text={t('REIMBURSEMENT.FILE_UPLOAD.SECONDARY_HEADER')} />
      <View style={styles.content}>
        <InternalRequestInfo receipt={receipt} />
        <AttachmentList attachments={attachments} />
        <WarningAlert
          type="info"
          noMarginTop
          description={
            <Trans i18nKey="REIMBURSEMENT.REQUEST.UPLOAD_ALERT_TEXT" components={{ 1: <Text weight={700} /> }} />
          }
        />
        <AddAttachment
          attachments={attachments}
          error={isMissing ? t('COMMON.ONE_FILE_ALMOST') : undefined}
          onPress={() => tell('CLICK_ADD_FILES_ATTACHMENT')}
        />
      </View>
      <WaitForUpload visible={isWaiting} onDismiss={() => setIsWaiting(false)} />
    </StepFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
