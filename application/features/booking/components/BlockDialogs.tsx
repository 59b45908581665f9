import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { Button, MessageDialog } from '@/design-system';
import { newRulesPsychotherapy, PsycotherapyErrorCdRetorno } from '@/features/booking-core';
import { ChatRoomFlow, getSelectedChatFlow, logOpenChatEvent, useWebView } from '@/features/online-chat';

import { useBooking } from '../flow';
import { leaveForMySchedules } from './openMySchedules';
import { useAuthorizations } from './useAuthorizations';

interface Props {
  visible: boolean;
  /** The reason that the back end gives, one of `PsycotherapyErrorCdRetorno`. */
  code?: number;
  onClose: () => void;
}

interface BlockProps extends Props {
  /**
   * Whether the rules for specialties with several sessions stopped the booking. Otherwise the specialty itself isn't
   * allowed.
   */
  isOfSessions?: boolean;
}

/** Tells the member that they need an authorization first, or that they have already booked all that was authorized. */
export function BlockAccessModal({ visible, code, onClose, isOfSessions = false }: BlockProps) {
  const kind = useBooking(({ schedulingType }) => schedulingType);
  const { loadingUrl, handleChangeRouteWebView } = useWebView();
  const { isOpening, open } = useAuthorizations(onClose);
  const areAllBooked = code === PsycotherapyErrorCdRetorno.ALL_AVAILABLE_APPOINTMENTS_SCHEDULED;
  const hasAppointments = isOfSessions && areAllBooked;

  const chat = () => {
    const room = isOfSessions ? ChatRoomFlow.NO_HAS_SCHEDULE_HEALTH : ChatRoomFlow.NO_RESULT_SPECIALTY_HEALTH;
    void handleChangeRouteWebView(room);
    void logOpenChatEvent({ chatRoom: room, chatFlow: getSelectedChatFlow(kind) });
    if (!isOfSessions) onClose();
  };
  const reason = t(
    areAllBooked
      ? 'SCHEDULE.SPECIALTY_AUTHORIATION_WARNING_ALL_DATES_SCHEDULED'
      : 'SCHEDULE.SPECIALTY_AUTHORIATION_WARNING',
  );
  return (
    <MessageDialog
      visible={visible}
      title={t('SCHEDULE.NOTICE')}
      iconType="info-filled"
      text={areAllBooked && !isOfSessions ? `${reason}\n\n${t('SCHEDULE.TALK_ATTENDANT')}` : reason}
      onDismiss={onClose}
    >
      {hasAppointments && (
        <Button mode="contained" onPress={leaveForMySchedules}>
          {t('COMMON.GO_TO_MY_SCHEDULES')}
        </Button>
      )}
      <Button mode={hasAppointments ? 'outlined' : 'contained'} loading={isOpening} disabled={isOpening} onPress={open}>
        {t('COMMON.GO_TO_AUTHORIZATION_SOLICITATIONS')}
      </Button>
      {!hasAppointments && (
        <Button mode="outlined" loading={loadingUrl === loadingStatesEnum.PENDING} onPress={chat}>
          {t('COMMON.START_CHAT_ONLINE')}
        </Button>
      )}
    </MessageDialog>
  );
}

/** Tells the member why the rules for specialties with several sessions don't allow this specialty or day. */
export function PsycotherapyBlockModals({ code, ...dialog }: Props) {
  if (code === undefined) return null;
  if (newRulesPsychotherapy(code)) return <BlockAccessModal code={code} isOfSessions {...dialog} />;
  return (
    <MessageDialog
      visible={dialog.visible}
      title={t('SCHEDULE.NOTICE')}
      iconType="expired"
      text={t('SCHEDULE.LESS_THAN_SEVEN_DAYS_ERROR')}
      onDismiss={dialog.onClose}
      button={t('SCHEDULE.SELECT_NEW_DATE')}
    />
  );
}
