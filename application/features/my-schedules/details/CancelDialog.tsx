import { useSingleMutation } from '@/core/query';
import { analyticsLogCustomDefinition, customDefinitions, fluxTypes, RegisterEvent, SendError } from '@/core/reporting';
import { person, session } from '@/core/session';
import { t, Trans, type TextKey } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { Button, ErrorModal, MessageDialog, Text } from '@/design-system';
import { ProtocolIconBox } from '@/features/appointment-summary';
import {
  cancelSchedule,
  refreshSchedules,
  ScheduleTypesEnum,
  writtenInstant,
  type ScheduleItem,
} from '@/features/schedules';

import { cancelEvents } from './events';

const { HEALTH, TELECONSULTATION, ODONTO, EXAM, SURGERY, URGENCY } = ScheduleTypesEnum;

interface Words {
  question: TextKey;
  /** What is cancelled, in the question. */
  type?: TextKey;
  doneTitle: TextKey;
  done: TextKey;
  failed: TextKey;
  flux?: string;
}

const consultation: Words = {
  question: 'COMMON.CANCEL_HEALTH',
  type: 'MY_SCHEDULE.CANCEL_TYPE.HEALTH',
  doneTitle: 'MY_SCHEDULE.APPOINTMENT_CANCELED',
  done: 'MY_SCHEDULE.APPOINTMENT_CANCELED_SUCCESSFULLY',
  failed: 'MY_SCHEDULE.ERROR_OCCURRED_WHILE_CANCELING_APPOINTMENT',
  flux: fluxTypes.HEALTH,
};
const words: Partial<Record<string, Words>> = {
  [HEALTH]: consultation,
  [URGENCY]: consultation,
  [ODONTO]: { ...consultation, flux: 'odonto' },
  [TELECONSULTATION]: {
    ...consultation,
    question: 'COMMON.CANCEL_TELEHEALTH',
    type: 'MY_SCHEDULE.CANCEL_TYPE.TELECONSULTATION',
    failed: 'MY_SCHEDULE.ERROR_OCCURRED_WHILE_CANCELING_TELECONSULTATION',
    flux: fluxTypes.TELECONSULT,
  },
  [EXAM]: {
    question: 'COMMON.CANCEL_EXAM',
    doneTitle: 'MY_SCHEDULE.EXAM_CANCELED',
    done: 'MY_SCHEDULE.EXAM_CANCELED_SUCCESSFULLY',
    failed: 'MY_SCHEDULE.ERROR_OCCURRED_WHILE_CANCELING_EXAM',
    flux: 'exams',
  },
  [SURGERY]: {
    question: 'MY_SCHEDULE.CANCEL_SURGERY',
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

interface CancelDialogProps {
  schedule: ScheduleItem;
  onClose: () => void;
  /** The member has read that it is cancelled. */
  onCanceled: () => void;
}

/** Asks whether to cancel, does it, and tells what became of it. */
export function CancelDialog({ schedule, onClose, onCanceled }: CancelDialogProps) {
  const own = words[schedule.tipoConsulta ?? ''] ?? consultation;
  const log = (event: string) => {
    if (schedule.tipoConsulta === HEALTH) void RegisterEvent(event);
  };
  const { mutate, data, isPending, isSuccess, isError } = useSingleMutation({
    mutationFn: async () => {
      const isSamePerson = person.hold();
      const protocol = await cancelSchedule(schedule);
      if (isSamePerson()) void refreshSchedules();
      return { protocol };
    },
    onSuccess: ({ protocol }) => {
      if (protocol) logCancellation(schedule, protocol, own.flux);
    },
    onError: SendError,
  });

  if (isError) {
    return (
      <ErrorModal visible title={t('MY_SCHEDULE.ERROR_CANCELING')} description={t(own.failed)} onDismiss={onClose} />
    );
  }
  if (isSuccess) {
    return (
      <MessageDialog
        title={t(own.doneTitle)}
        iconType="success"
        heading={t(own.done)}
        text={own.type && t('MY_SCHEDULE.VIEW_DETAILS_IN_YOUR_PAST_APPOINTMENT')}
        textSize={16}
        details={
          data.protocol && <ProtocolIconBox title={t('COMMON.CANCELLATION_PROTOCOL')} protocol={data.protocol} />
        }
        onDismiss={onCanceled}
      >
        <Button mode="contained" onPress={onCanceled}>
          {t('COMMON.CLOSE')}
        </Button>
      </MessageDialog>
    );
  }
  return (
    <MessageDialog
      title={t(own.question)}
      iconType="info-filled"
      heading={<Question schedule={schedule} type={own.type} />}
      headingWeight={400}
      text={schedule.flExecutaSessao && t('SCHEDULE.CANCEL_MULTI_APPOINTMENT')}
      textSize={16}
      dismissable={!isPending}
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

function Question({ schedule, type }: { schedule: ScheduleItem; type?: TextKey }) {
  const { day, hour = '' } = writtenInstant(schedule);
  const name = ConvertTitleCase(schedule.dsEspecialidade);
  const when = { date: day, hour };
  const marks = { components: { 1: <Text size={20} weight={700} color="GRAY_DARK" /> } };
  if (schedule.tipoConsulta === EXAM) {
    return <Trans i18nKey="SCHEDULE.CANCEL_TEXT_EXAM" values={{ ...when, specialty: name }} {...marks} />;
  }
  if (schedule.tipoConsulta === SURGERY) {
    return (
      <Trans i18nKey="MY_SCHEDULE.CANCEL_SURGERY_CONFIRMATION" values={{ ...when, surgeryName: name }} {...marks} />
    );
  }
  return (
    <Trans
      i18nKey="SCHEDULE.CANCEL_TEXT"
      values={{
        ...when,
        type: type ? t(type) : '',
        specialty: name,
        doctor: ConvertTitleCase(schedule.nmPrestadorFisico),
      }}
      {...marks}
    />
  );
}
