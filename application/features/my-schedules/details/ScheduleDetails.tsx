import { StackActions } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { useMaps } from '@/core/device';
import { useListed } from '@/core/query';
import { RegisterEvent } from '@/core/reporting';
import { contactsQuery } from '@/core/services';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { ConvertTitleCase, removesSequentialSlashesFromAddress } from '@/core/utils';
import { States } from '@/core/vocabulary';
import {
  CustomHeader,
  Layout,
  RecordGone,
  useOwnRecord,
  type BottomDrawerHandle,
  type WarningAlertProps,
} from '@/design-system';
import { AppointmentSummary, HeaderFeedback, personOf, remoteNotice } from '@/features/appointment-summary';
import {
  addressOf,
  ConfirmPresence,
  ExamPreparationDrawer,
  isSameSchedule,
  presenceEvents,
  ScheduleTypesEnum,
  SurgeryPreparationDrawer,
  useIsRoomOpen,
  type ScheduleItem,
} from '@/features/schedules';
import { goBack, useStepMove } from '@/navigation/moves';
import { MyScheduleNavigator } from '@/navigation/names';

import { useUpcoming } from '../lists/useSchedules';
import { CancelDialog } from './CancelDialog';
import { cancelEvents } from './events';
import { DetailsFooter, useHasActions } from './DetailsFooter';
import { dateOf, iconOf } from './summary';

const { EXAM, HEALTH, ODONTO, SURGERY, TELECONSULTATION } = ScheduleTypesEnum;

const linesOf = (text: string | string[] = []) =>
  (typeof text === 'string' ? text.split('\n') : text).filter((line) => line.trim() !== '');

/** One appointment to come, with all that can be done about it. */
export function ScheduleDetails({ route }: { route: { params?: { carried?: string; hideActions?: boolean } } }) {
  const schedule = useOwnRecord<ScheduleItem>(route.params);
  return schedule ? (
    <Details key={route.params?.carried} given={schedule} hideActions={route.params?.hideActions} />
  ) : null;
}

function Details({ given, hideActions }: { given: ScheduleItem; hideActions?: boolean }) {
  const { selectedBeneficiary } = useAuth();
  const { openAddressInMap } = useMaps();
  const { data: contacts } = useQuery(contactsQuery(selectedBeneficiary?.cdUsuarioC));
  const move = useStepMove();
  const upcoming = useUpcoming();
  const { record: schedule, isGone } = useListed(given, upcoming.schedules, isSameSchedule, upcoming.isGone);
  const { tipoConsulta: kind, cdUf = '', nmCidade, bairro } = schedule;
  const confirmation = useRef<BottomDrawerHandle>(null);
  const preparation = useRef<BottomDrawerHandle>(null);
  const [isCanceling, setIsCanceling] = useState(false);
  const exam = kind === EXAM ? schedule : undefined;
  const notice = useNotice(schedule, () => preparation.current?.open());
  const hasFooter = useHasActions(schedule) && !hideActions;
  const isRemote = kind === TELECONSULTATION;
  const address = schedule.addressFormated ?? '';
  // Maps don't find "in front of the square".
  const mapAddress = kind === EXAM ? address : addressOf({ ...schedule, pontoReferencia: undefined });
  const clinic = ConvertTitleCase(schedule.nmPrestadorJuridico);
  const { telefone, email } = contacts?.body?.contato ?? {};

  const cancel = () => {
    if (kind !== SURGERY) void RegisterEvent(cancelEvents.CLICK_CANCEL_SCHEDULE);
    if (kind === HEALTH) void RegisterEvent(cancelEvents.SHOW_CANCEL_APPOINTMENT_MODAL);
    setIsCanceling(true);
  };
  const confirm = () => {
    confirmation.current?.open();
    void RegisterEvent(presenceEvents.CLICK_CONFIRM_SCHEDULE);
  };
  // Whoever has just cancelled it reads that first.
  if (isGone && !isCanceling) {
    return (
      <RecordGone
        name={t('MY_SCHEDULE.APPOINTMENT_DETAILS')}
        icon="calendar-alert"
        title={t('MY_SCHEDULE.NO_LONGER_BOOKED')}
        subtitle={t('MY_SCHEDULE.NO_LONGER_BOOKED_WHY')}
      />
    );
  }
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('MY_SCHEDULE.APPOINTMENT_DETAILS')} leftButtonAction={goBack} />}
      footer={hasFooter ? <DetailsFooter schedule={schedule} onCancel={cancel} onConfirm={confirm} /> : undefined}
    >
      {schedule.confirmado && <HeaderFeedback title={t('MY_SCHEDULE.ATTENDANCE_CONFIRMED_SUCCESSFULLY')} />}
      <AppointmentSummary
        date={dateOf(schedule)}
        provider={ConvertTitleCase(schedule.nmPrestadorFisico)}
        clinic={clinic}
        specialty={ConvertTitleCase(schedule.dsEspecialidade)}
        specialtyIcon={iconOf(schedule)}
        isTelemedicine={isRemote}
        isOdonto={kind === ODONTO}
        isSurgery={kind === SURGERY}
        address={address}
        openAddressInMap={address ? () => void openAddressInMap(mapAddress) : undefined}
        observations={kind === ODONTO ? linesOf(schedule.dsRecomendacoes) : undefined}
        phones={schedule.nuTelefone}
        city={nmCidade}
        neighborhood={bairro}
        state={States[cdUf]}
        protocol={schedule.nuProtocolo}
        {...personOf(selectedBeneficiary)}
        phone={telefone ?? undefined}
        email={email ?? undefined}
        {...notice}
        keeping={{
          number: String(schedule.nuConsulta ?? ''),
          refusal: t('MY_SCHEDULE.SAVE_CALENDAR_REQUIRED_PERMISSION'),
          // The hour of a surgery comes by the phone's own clock.
          stateCode: isRemote || kind === SURGERY ? undefined : cdUf,
          entry: {
            title: `${t('COMMON.APPOINTMENT')} - ${kind ?? ''}`,
            notes: schedule.nmPrestadorJuridico,
            // Nobody has to go anywhere for a teleconsultation.
            location: isRemote ? '' : removesSequentialSlashesFromAddress(ConvertTitleCase(address)),
          },
        }}
      />
      {isCanceling && <CancelDialog schedule={schedule} onClose={() => setIsCanceling(false)} onCanceled={goBack} />}
      <ConfirmPresence
        schedule={schedule}
        modalRef={confirmation}
        onConfirmed={
          kind === SURGERY ? () => move(StackActions.popTo(MyScheduleNavigator.MY_SCHEDULES_HOME_TAB)) : undefined
        }
      />
      {kind === SURGERY ? (
        <SurgeryPreparationDrawer modalRef={preparation} onClose={() => preparation.current?.close()} />
      ) : (
        <ExamPreparationDrawer exam={exam} modalRef={preparation} />
      )}
    </Layout>
  );
}

/** What to bear in mind, by the kind of appointment. */
function useNotice(
  schedule: ScheduleItem,
  openPreparation: () => void,
): { moreInfo: string; warningButton?: WarningAlertProps['button'] } {
  const isRoomOpen = useIsRoomOpen(schedule);
  switch (schedule.tipoConsulta) {
    case TELECONSULTATION:
      return isRoomOpen ? { moreInfo: t('MY_SCHEDULE.TELECONSULTATION_RELEASED') } : remoteNotice();
    case EXAM:
      return {
        moreInfo: t('COMMON.EXAM_NEED_FOLLOW_GUIDELINES'),
        warningButton: { icon: 'appointments-alert', label: t('COMMON.READ_GUIDELINES'), onPress: openPreparation },
      };
    case SURGERY:
      return {
        moreInfo: t('MY_SCHEDULE.SURGERY_ALERT_DETAIL.TITLE'),
        warningButton: {
          icon: 'appointments-alert',
          label: t('MY_SCHEDULE.SURGERY_ALERT_DETAIL.BUTTON'),
          onPress: openPreparation,
        },
      };
    default:
      return { moreInfo: t('MY_SCHEDULE.PRESENT_DOCUMENT_PHOTO_USER_CARD') };
  }
}
