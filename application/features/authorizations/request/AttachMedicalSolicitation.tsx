import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';

import { isRefusal, readAnswer } from '@/core/http';
import { withinTenSeconds } from '@/core/query';
import { RegisterEvent, SendError } from '@/core/reporting';
import { account, person } from '@/core/session';
import { t } from '@/core/translations';
import { HttpStatusCode } from '@/core/vocabulary';
import { Alert, Button, createStyles, CustomCard, MessageDialog, MessageField, Text, useToast } from '@/design-system';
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

/** Why a request did not go out, or may not have. */
interface Failure {
  isUnknown: boolean;
}

/** Whether a request is more than a draft, which has no status or waits for the member. Undefined if nobody can tell. */
async function isRegistered(draft: string | number): Promise<boolean | undefined> {
  try {
    const answer = await withinTenSeconds(new AuthorizationAndSolicitationsService().getDetails(draft));
    const { dsSituacao } = readAnswer(answer, requestDetails, 'request', []);
    return dsSituacao !== undefined && dsSituacao !== 'PENDENTE';
  } catch {
    return undefined;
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
  const { toDetails, toList, toListInProgress } = useRequestWays();
  const { createToast } = useToast();
  const nuControle = useDraft(request);
  const attachments = useRequestFiles(request);
  const { control, getValues, watch } = useForm({ defaultValues: { observacoes: '' } });
  /** Increases with each press that finds something missing. */
  const [faultyTurn, setFaultyTurn] = useState(0);
  const isChecked = faultyTurn > 0;
  const [isSending, setIsSending] = useState(false);
  const [failure, setFailure] = useState<Failure>();
  const [isInDoubt, setIsInDoubt] = useState(false);

  const asksForNotes = !request.isDescribed;
  const isNoteMissing = asksForNotes && watch('observacoes').length < MIN_LENGTH_OBSERVATION;
  const isFileMissing = request.files.length === 0;

  /** What a bad answer means, as far as the request itself can tell. */
  const judge = async (draft: string | number, isUnsure = isInDoubt) => {
    // Not asked with the access of another person who has been chosen meanwhile.
    const isThere = now() && (await isRegistered(draft));
    return isThere ? undefined : { isUnknown: isThere === undefined && isUnsure };
  };
  /** Registers the request. Returns why that didn't work, or undefined if it did. */
  const register = async (draft: string | number): Promise<Failure | undefined> => {
    const service = new AuthorizationAndSolicitationsService();
    if (asksForNotes) {
      const answer = await service.updateAuthorizationData(draft, getValues('observacoes'));
      if (answer.statusCode !== HttpStatusCode.ok || !now()) return judge(draft);
    }
    const answer = await service.updateAuthorizationStatusToRegister(draft);
    if (answer.statusCode === HttpStatusCode.ok) return undefined;
    return judge(draft, isInDoubt || !isRefusal(answer));
  };
  const send = async () => {
    if (!(await attachments.areAllThere())) return undefined;
    if (isNoteMissing || isFileMissing || nuControle === undefined) {
      setFaultyTurn(faultyTurn + 1);
      return void RegisterEvent(events.SEND_REQUEST);
    }
    const isSamePerson = person.hold();
    const isSameAccount = account.hold();
    setIsSending(true);
    const stopped = await register(nuControle);
    setIsSending(false);
    if (!now()) {
      // Given up meanwhile, or somebody else was chosen before all was sent.
      if (!isSamePerson() && isSameAccount() && stopped) tellNextPerson(stopped);
      return undefined;
    }
    if (stopped) {
      SendError(new Error('Failed to update authorization request.'));
      setIsInDoubt(stopped.isUnknown);
      return setFailure(stopped);
    }
    void RegisterEvent(events.SEND_REQUEST);
    toDetails(nuControle);
    end();
  };
  /**
   * Tells what became of the former person's request. A moment later, because `hushErrors` drops what is told at once.
   */
  const tellNextPerson = ({ isUnknown }: Failure) => {
    const title = t(
      isUnknown
        ? 'AUTHORIZATION_AND_SOLICITATIONS.FORMER_PERSON_UNCONFIRMED'
        : 'AUTHORIZATION_AND_SOLICITATIONS.FORMER_PERSON_NOT_SENT',
    );
    setTimeout(() => createToast({ title, duration: 8000 }));
  };
  const leave = (go: () => void) => () => {
    go();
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
            <Text color="GRAY_TEXT">{t('AUTHORIZATION_AND_SOLICITATIONS.INFO_DETAIL_SOLICITATION')}</Text>
            <MessageField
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
      <SendingFailed
        failure={failure}
        onStay={() => setFailure(undefined)}
        onLeave={leave(failure?.isUnknown ? toListInProgress : toList)}
      />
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

interface SendingFailedProps {
  failure?: Failure;
  onStay: () => void;
  onLeave: () => void;
}

/** Nothing that the member entered is lost; they can send it again. */
function SendingFailed({ failure, onStay, onLeave }: SendingFailedProps) {
  const { isUnknown = false } = failure ?? {};
  return (
    <MessageDialog
      visible={failure !== undefined}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t(
        isUnknown
          ? 'AUTHORIZATION_AND_SOLICITATIONS.SENDING_UNCONFIRMED'
          : 'AUTHORIZATION_AND_SOLICITATIONS.ERROR_FINISH_REQUEST',
      )}
      text={t(
        isUnknown
          ? 'AUTHORIZATION_AND_SOLICITATIONS.SENDING_UNCONFIRMED_DESCRIPTION'
          : 'AUTHORIZATION_AND_SOLICITATIONS.AN_ERROR_OCCURRED_PATCH_REQUEST',
      )}
      onDismiss={onStay}
    >
      <Button mode="contained" onPress={onStay}>
        {t('AUTHORIZATION_AND_SOLICITATIONS.TRY_AGAIN')}
      </Button>
      <Button mode="outlined" onPress={onLeave}>
        {t(isUnknown ? 'AUTHORIZATION_AND_SOLICITATIONS.SEE_REQUESTS' : 'AUTHORIZATION_AND_SOLICITATIONS.BACK_TO_HOME')}
      </Button>
    </MessageDialog>
  );
}

const useStyles = createStyles(() => ({ card: { gap: 12 }, files: { gap: 8 } }));
