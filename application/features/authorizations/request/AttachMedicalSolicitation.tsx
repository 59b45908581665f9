import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';

import { readAnswer } from '@/core/http';
import { withinTenSeconds } from '@/core/query';
import { RegisterEvent, SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { HttpStatusCode } from '@/core/vocabulary';
import { Alert, Button, createStyles, CustomCard, MessageDialog, MessageField, Text } from '@/design-system';
import {
  AddAttachment,
  AttachmentList,
  uploads,
  useAttachments,
  type Attachment,
  type IntroductionProps,
} from '@/features/attachments';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import { AuthorizationAndSolicitationsService } from '../service/AuthorizationAndSolicitationsService';
import { requestDetails } from '../service/records';
import { uploadsTo } from '../service/uploadsTo';
import { useDraftOpening } from './draft';
import { Instructions } from './Instructions';
import { MAX_LENGTH_OBSERVATION, MIN_LENGTH_OBSERVATION } from './preference';
import { CardPlaceholder, Checked, RequestFrame, stepOf } from './RequestStep';
import { useRequest, type AuthorizationRequest } from './store';
import { useRequestWays } from './useRequestWays';

/** Whether a request is more than a draft, which has no status or waits for the member. */
async function isRegistered(draft: string | number): Promise<boolean> {
  try {
    const answer = await withinTenSeconds(new AuthorizationAndSolicitationsService().getDetails(draft));
    const { dsSituacao } = readAnswer(answer, requestDetails, 'request', []);
    return dsSituacao !== undefined && dsSituacao !== 'PENDENTE';
  } catch {
    return false;
  }
}

/** Without the step before there is no draft yet; this one opens it, once. */
function useDraft(request: AuthorizationRequest) {
  const { change } = useRequest();
  const openDraft = useDraftOpening();
  const isAsked = useRef(false);
  useEffect(() => {
    if (request.draft || isAsked.current) return;
    isAsked.current = true;
    void openDraft(request).then((nuControle) => nuControle && change(() => ({ draft: { nuControle } })));
  }, [request, change, openDraft]);
  return request.draft?.nuControle;
}

/** The files of a request. Each is sent as it is picked. */
function useRequestFiles({ files }: AuthorizationRequest) {
  const { now, changeFiles } = useRequest();
  const service = new AuthorizationAndSolicitationsService();
  const remove = async ({ code }: Attachment) => {
    const { draft } = now() ?? {};
    return draft ? service.deleteAttachment(draft.nuControle, code) : { statusCode: 0 };
  };
  return useAttachments({
    rules: uploads.authorization,
    files,
    onChange: changeFiles,
    remove,
    ...uploadsTo(
      () => now()?.draft?.nuControle,
      () => now()?.files.map(({ code }) => code) ?? [],
    ),
  });
}

/** Takes the doctor's order, and sends the request. */
export const AttachMedicalSolicitation = stepOf(function FilesStep({ request }) {
  const styles = useStyles();
  const { now, end } = useRequest();
  const { toDetails, toListInProgress } = useRequestWays();
  const nuControle = useDraft(request);
  const attachments = useRequestFiles(request);
  const { control, getValues, watch } = useForm({ defaultValues: { observacoes: '' } });
  /** Increases with each press that finds something missing. */
  const [faultyTurn, setFaultyTurn] = useState(0);
  const isChecked = faultyTurn > 0;
  const [isSending, setIsSending] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const asksForNotes = !request.isDescribed;
  const isNoteMissing = asksForNotes && watch('observacoes').length < MIN_LENGTH_OBSERVATION;
  const isFileMissing = request.files.length === 0;

  /** Returns whether the back end has the request. After a bad answer it may have it all the same. */
  const register = async (draft: string | number): Promise<boolean> => {
    const service = new AuthorizationAndSolicitationsService();
    const steps = [
      asksForNotes && (() => service.updateAuthorizationData(draft, getValues('observacoes'))),
      () => service.updateAuthorizationStatusToRegister(draft),
    ];
    for (const step of steps) {
      // Nothing is sent with the access of another person who has been chosen meanwhile.
      if (!now()) return false;
      if (step && (await step()).statusCode !== HttpStatusCode.ok) return now() !== undefined && isRegistered(draft);
    }
    return true;
  };
  const send = async () => {
    if (!(await attachments.areAllThere())) return undefined;
    if (isNoteMissing || isFileMissing || nuControle === undefined) {
      setFaultyTurn(faultyTurn + 1);
      return void RegisterEvent(events.SEND_REQUEST);
    }
    setIsSending(true);
    const isDone = await register(nuControle).finally(() => setIsSending(false));
    // Given up meanwhile, or somebody else was chosen.
    if (!now()) return undefined;
    if (!isDone) {
      SendError(new Error('Failed to update authorization request.'));
      return setHasFailed(true);
    }
    void RegisterEvent(events.SEND_REQUEST);
    toDetails(nuControle);
    end();
  };
  const leave = () => {
    toListInProgress();
    end();
  };

  return (
    <RequestFrame
      step="files"
      isBusy={isSending}
      faultyTurn={faultyTurn}
      footer={
        <Button
          mode="contained"
          disabled={nuControle === undefined || isSending}
          loading={isSending}
          onPress={() => void send()}
        >
          {t(isSending ? 'COMMON.SENDING' : 'AUTHORIZATION_AND_SOLICITATIONS.SEND_SOLICITATION')}
        </Button>
      }
    >
      <CustomCard style={styles.card}>
        <Text role="heading" size={20} weight={600} color="GRAY_DARK">
          {t('AUTHORIZATION_AND_SOLICITATIONS.ATTACH_THE_MEDICAL_GUIDE')}
        </Text>
        <Text color="GRAY_TEXT">{t('AUTHORIZATION_AND_SOLICITATIONS.PLEASE_ATTACH_YOUR_COMPLETE')}</Text>
        <Alert
          type="info"
          removeMarginTop
          text={t('AUTHORIZATION_AND_SOLICITATIONS.FOR_MORE_COMPLEX_MEDICAL_REQUESTS')}
        />
      </CustomCard>
      {nuControle === undefined ? (
        <CardPlaceholder height={120} />
      ) : (
        <Checked isWrong={isChecked && isFileMissing} style={styles.files}>
          {request.files.length > 0 && <AttachmentList attachments={attachments} />}
          <AddAttachment
            attachments={attachments}
            error={isChecked && isFileMissing ? t('AUTHORIZATION_AND_SOLICITATIONS.ADD_A_FILE') : undefined}
            onPress={() => void RegisterEvent(events.CLICK_ADD_ATTACHMENT)}
            Introduction={AttachmentInfo}
          />
        </Checked>
      )}
      {asksForNotes && (
        <Checked isWrong={isChecked && isNoteMissing}>
          <CustomCard style={styles.card}>
            <Text role="heading" size={16} weight={600} color="GRAY_DARK">
              {t('AUTHORIZATION_AND_SOLICITATIONS.REQUIRED_OBSERVATIONS')}
            </Text>
            <Text color="GRAY_TEXT">{t('AUTHORIZATION_AND_SOLICITATIONS.INFO_DETAIL_SOLICITATION')}</Text>
            <MessageField
              isTitled
              control={control}
              name="observacoes"
              title={t('AUTHORIZATION_AND_SOLICITATIONS.REQUIRED_OBSERVATIONS')}
              placeholder={t('AUTHORIZATION_AND_SOLICITATIONS.PROVIDE_REQUEST_DETAILS')}
              hint={t('AUTHORIZATION_AND_SOLICITATIONS.MIN_OF_TEN_CHARACTERS', { maxLength: MAX_LENGTH_OBSERVATION })}
              longest={MAX_LENGTH_OBSERVATION}
              maxLength={MAX_LENGTH_OBSERVATION}
              lines={7}
              error={isChecked && isNoteMissing}
            />
          </CustomCard>
        </Checked>
      )}
      <Instructions />
      <FailedToPatchRequestModal visible={hasFailed} onTryAgain={() => setHasFailed(false)} onLeave={leave} />
    </RequestFrame>
  );
});

/** Stands before the first file. Whichever way it is left, the choice of a file follows. */
function AttachmentInfo({ visible, onAccept }: IntroductionProps) {
  useEffect(() => {
    if (visible) void RegisterEvent(events.SHOW_ATTACHMENT_INFO_MODAL);
  }, [visible]);
  const goOn = (event: string) => () => {
    void RegisterEvent(event);
    onAccept();
  };
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('AUTHORIZATION_AND_SOLICITATIONS.ATTACH_THE_MEDICAL_GUIDE')}
      text={t('AUTHORIZATION_AND_SOLICITATIONS.PLEASE_ATTACH_YOUR_COMPLETE')}
      onDismiss={goOn(events.CLICK_CLOSE_ATTACHMENT_INFO_MODAL)}
    >
      <Button mode="contained" onPress={goOn(events.CLICK_UNDERSTOOD_ATTACHMENT_INFO_MODAL)}>
        {t('COMMON.UNDERSTOOD')}
      </Button>
    </MessageDialog>
  );
}

interface FailedProps {
  visible: boolean;
  onTryAgain: () => void;
  onLeave: () => void;
}

/** Its words are true whether the request was refused or its answer got lost. The member sends it again by the button below. */
function FailedToPatchRequestModal({ visible, onTryAgain, onLeave }: FailedProps) {
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('AUTHORIZATION_AND_SOLICITATIONS.ERROR_FINISH_REQUEST')}
      text={t('AUTHORIZATION_AND_SOLICITATIONS.AN_ERROR_OCCURRED_PATCH_REQUEST')}
      onDismiss={onTryAgain}
    >
      <Button mode="contained" onPress={onTryAgain}>
        {t('AUTHORIZATION_AND_SOLICITATIONS.TRY_AGAIN')}
      </Button>
      <Button mode="outlined" onPress={onLeave}>
        {t('AUTHORIZATION_AND_SOLICITATIONS.BACK_TO_HOME')}
      </Button>
    </MessageDialog>
  );
}

const useStyles = createStyles(() => ({ card: { gap: 12 }, files: { gap: 8 } }));
