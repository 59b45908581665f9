import { useSingleMutation } from '@/core/query';
import { analyticsLogCustomDefinition, customDefinitions, fluxTypes, RegisterEvent, SendError } from '@/core/reporting';
import { person, session } from '@/core/session';
import { t, type TextKey } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { Button, MessageDialog } from '@/design-system';
import { ProtocolIconBox } from '@/features/appointment-summary';
import {
  appointmentInstant,
  cancelSchedule,
  ChangeFailed,
  NoLongerBooked,
  refreshSchedules,
  ScheduleTypesEnum,
  useIsOver,
  writtenMoment,
  type ScheduleItem,
} from '@/features/schedules';

import { cancelEvents } from './events';

const { HEALTH, TELECONSULTATION, ODONTO, EXAM, SURGERY, URGENCY } = ScheduleTypesEnum;

interface Words {
  title: TextKey;
  question: TextKey;
  doneTitle: TextKey;
  done: TextKey;
  /** A second sentence after `done`, about what the member can do now. */
  next?: TextKey;
  failed: TextKey;
  flux?: string;
}

const consultation: Words = {
  title: 'COMMON.CANCEL_HEALTH',
  question: 'MY_SCHEDULE.CANCEL_QUESTION.CONSULTATION',
  doneTitle: 'MY_SCHEDULE.APPOINTMENT_CANCELED',
  done: 'MY_SCHEDULE.APPOINTMENT_CANCELED_SUCCESSFULLY',
  next: 'MY_SCHEDULE.VIEW_DETAILS_IN_YOUR_PAST_APPOINTMENT',
  failed: 'MY_SCHEDULE.ERROR_OCCURRED_WHILE_CANCELING_APPOINTMENT',
  flux: fluxTypes.HEALTH,
};
const words: Partial<Record<string, Words>> = {
  [HEALTH]: consultation,
  [URGENCY]: consultation,
  [ODONTO]: { ...consultation, flux: 'odonto' },
  [TELECONSULTATION]: {
    ...consultation,
    title: 'COMMON.CANCEL_TELEHEALTH',
    question: 'MY_SCHEDULE.CANCEL_QUESTION.TELECONSULTATION',
    failed: 'MY_SCHEDULE.ERROR_OCCURRED_WHILE_CANCELING_TELECONSULTATION',
    flux: fluxTypes.TELECONSULT,
  },
  [EXAM]: {
    title: 'COMMON.CANCEL_EXAM',
    question: 'MY_SCHEDULE.CANCEL_QUESTION.EXAM',
    doneTitle: 'MY_SCHEDULE.EXAM_CANCELED',
    done: 'MY_SCHEDULE.EXAM_CANCELED_SUCCESSFULLY',
    failed: 'MY_SCHEDULE.ERROR_OCCURRED_WHILE_CANCELING_EXAM',
    flux: 'exams',
  },
  [SURGERY]: {
    title: 'MY_SCHEDULE.CANCEL_SURGERY',
    question: 'MY_SCHEDULE.CANCEL_QUESTION.SURGERY',
    doneTitle: 'MY_SCHEDULE.SURGERY_CANCELED',
    done: 'MY_SCHEDULE.SURGERY_CANCELED_SUCCESS',
    failed: 'MY_SCHEDULE.CANCEL_SURGERY_ERROR',
  },
};

function logCancellation({ tipoConsulta }: ScheduleItem, protocol: string, flux?: string) {
  void RegisterEvent(customDefinitions.CANCEL_SCHEDULE, {
    protocolo_cancelamento: protocol,
    scheduleType: tipoConsulta,
    userName: session().selectedBeneficiary?.nmUsuarioC,
    dateTime: new Date().toISOString(),
  });
  void analyticsLogCustomDefinition(customDefinitions.CANCEL_SCHEDULE, flux);
}

/** The appointment in a few lines: what it is, with whom and when, as far as that is known. */
const factsOf = (schedule: ScheduleItem) =>
  [
    ConvertTitleCase(schedule.dsEspecialidade),
    schedule.tipoConsulta === EXAM ? '' : ConvertTitleCase(schedule.nmPrestadorFisico),
    writtenMoment(schedule),
  ].filter(Boolean);

interface CancelDialogProps {
  schedule: ScheduleItem;
  onClose: () => void;
  /** The member has read that it is cancelled, by them or by the clinic. */
  onCanceled: () => void;
}

/** Asks whether to cancel, does it, and tells what became of it. */
export function CancelDialog({ schedule, onClose, onCanceled }: CancelDialogProps) {
  const own = words[schedule.tipoConsulta ?? ''] ?? consultation;
  const log = (event: string) => {
    if (schedule.tipoConsulta === HEALTH) void RegisterEvent(event);
  };
  const { mutate, data, isPending, isSuccess, error } = useSingleMutation({
    mutationFn: async () => {
      const isSamePerson = person.hold();
      const protocol = await cancelSchedule(schedule);
      if (isSamePerson()) void refreshSchedules(schedule);
      return { protocol };
    },
    onSuccess: ({ protocol }) => {
      if (protocol) logCancellation(schedule, protocol, own.flux);
    },
    onError: SendError,
  });
  const isOver = useIsOver(appointmentInstant(schedule));

  if (error) {
    return (
      <ChangeFailed
        error={error}
        schedule={schedule}
        title="MY_SCHEDULE.ERROR_CANCELING"
        failed={own.failed}
        onDismiss={error instanceof NoLongerBooked ? onCanceled : onClose}
      />
    );
  }
  if (isSuccess) {
    return (
      <MessageDialog
        title={t(own.doneTitle)}
        iconType="success"
        heading={t(own.done)}
        text={own.next ? t(own.next) : undefined}
        details={
          data.protocol && <ProtocolIconBox title={t('COMMON.CANCELLATION_PROTOCOL')} protocol={data.protocol} />
        }
        onDismiss={onCanceled}
        button={t('COMMON.CLOSE')}
      />
    );
  }
  if (isOver && !isPending) {
    return (
      <MessageDialog title={t(own.title)} iconType="info-filled" text={t('MY_SCHEDULE.IS_OVER')} onDismiss={onClose}>
        <Button mode="contained" onPress={onClose}>
          {t('COMMON.CLOSE')}
        </Button>
      </MessageDialog>
    );
  }
  return (
    <MessageDialog
      title={t(own.title)}
      iconType="info-filled"
      heading={t(own.question)}
      text={[
        ...factsOf(schedule),
        ...(schedule.flExecutaSessao ? ['', t('SCHEDULE.CANCEL_MULTI_APPOINTMENT')] : []),
      ].join('\n')}
      onDismiss={isPending ? undefined : onClose}
    >
      <Button
        mode="contained"
        loading={isPending}
        onPress={() => {
          log(cancelEvents.CLICK_CONFIRM_CANCEL_APPOINTMENT);
          mutate();
        }}
      >
        {t('COMMON.CONFIRM_CANCEL')}
      </Button>
      <Button
        mode="outlined"
        disabled={isPending}
        onPress={() => {
          log(cancelEvents.CLOSE_CANCEL_APPOINTMENT_MODAL);
          onClose();
        }}
      >
        {t('COMMON.CLOSE')}
      </Button>
    </MessageDialog>
  );
}
