import { useSingleMutation } from '@/core/query';
import { analyticsLogCustomDefinition, customDefinitions, fluxTypes, RegisterEvent, SendError } from '@/core/reporting';
import { person, session } from '@/core/session';
import { t, Trans, type TextKey } from '@/core/translations';
import { ConvertTitleCase, writeDate, writeHour } from '@/core/utils';
import { Button, MessageDialog, Text } from '@/design-system';
import { ProtocolIconBox } from '@/features/appointment-summary';
import {
  cancelSchedule,
  ChangeFailed,
  refreshSchedules,
  ScheduleTypesEnum,
  type ScheduleItem,
} from '@/features/schedules';

import { cancelEvents } from './events';
import { dateOf } from './summary';

const { HEALTH, TELECONSULTATION, ODONTO, EXAM, SURGERY, URGENCY } = ScheduleTypesEnum;

interface Words {
  title: TextKey;
  question: TextKey;
  /** What `question` calls it. */
  type?: TextKey;
  doneTitle: TextKey;
  done: TextKey;
  /** A second sentence after `done`, about what the member can do now. */
  next?: TextKey;
  failedTitle?: TextKey;
  failed: TextKey;
  flux?: string;
}

const consultation: Words = {
  title: 'COMMON.CANCEL_HEALTH',
  question: 'SCHEDULE.CANCEL_TEXT',
  type: 'SCHEDULE.CANCEL_TYPE.CONSULTATION',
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
    type: 'SCHEDULE.CANCEL_TYPE.TELECONSULTATION',
    failed: 'MY_SCHEDULE.ERROR_OCCURRED_WHILE_CANCELING_TELECONSULTATION',
    flux: fluxTypes.TELECONSULT,
  },
  [EXAM]: {
    title: 'COMMON.CANCEL_EXAM',
    question: 'SCHEDULE.CANCEL_TEXT_EXAM',
    doneTitle: 'MY_SCHEDULE.EXAM_CANCELED',
    done: 'MY_SCHEDULE.EXAM_CANCELED_SUCCESSFULLY',
    failed: 'MY_SCHEDULE.ERROR_OCCURRED_WHILE_CANCELING_EXAM',
    flux: 'exams',
  },
  [SURGERY]: {
    title: 'MY_SCHEDULE.CANCEL_SURGERY',
    question: 'MY_SCHEDULE.CANCEL_SURGERY_CONFIRMATION',
    doneTitle: 'MY_SCHEDULE.SURGERY_CANCELED',
    done: 'MY_SCHEDULE.SURGERY_CANCELED_SUCCESS',
    failedTitle: 'COMMON.CANCELLATION',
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

/** What the question tells of the appointment. */
function factsOf(schedule: ScheduleItem) {
  const date = dateOf(schedule);
  const specialty = ConvertTitleCase(schedule.dsEspecialidade);
  return {
    specialty,
    surgeryName: specialty,
    doctor: ConvertTitleCase(schedule.nmPrestadorFisico),
    date: date ? writeDate(date) : '',
    hour: date ? writeHour(date) : '',
  };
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

  if (error) {
    return (
      <ChangeFailed
        error={error}
        title={own.failedTitle ?? 'MY_SCHEDULE.ERROR_CANCELING'}
        failed={own.failed}
        type="info-filled"
        dismissText={t('COMMON.CLOSE')}
        onDismiss={onClose}
      />
    );
  }
  if (isSuccess) {
    return (
      <MessageDialog
        title={t(own.doneTitle)}
        iconType="success"
        heading={t(own.done)}
        text={own.next && t(own.next)}
        details={
          data.protocol && <ProtocolIconBox title={t('COMMON.CANCELLATION_PROTOCOL')} protocol={data.protocol} />
        }
        onDismiss={onCanceled}
        button={t('COMMON.CLOSE')}
      />
    );
  }
  return (
    <MessageDialog
      title={t(own.title)}
      iconType="info-filled"
      text={
        <>
          <Text bold lineHeight={24}>
            <Trans
              i18nKey={own.question}
              values={{ type: own.type && t(own.type), ...factsOf(schedule) }}
              components={{ 1: <Text weight={700} color="GRAY_DARK" /> }}
            />
          </Text>
          {schedule.flExecutaSessao && `\n${t('SCHEDULE.CANCEL_MULTI_APPOINTMENT')}`}
        </>
      }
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
