import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';
import { newRulesPsychotherapy, PsycotherapyErrorCdRetorno } from '@/features/booking-core';

import { ChatButton } from './ChatButton';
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
  const { isOpening, open } = useAuthorizations(onClose);
  const areAllBooked = code === PsycotherapyErrorCdRetorno.ALL_AVAILABLE_APPOINTMENTS_SCHEDULED;
  const hasAppointments = isOfSessions && areAllBooked;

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
      {!hasAppointments && <ChatButton isCounted onPress={isOfSessions ? undefined : onClose} />}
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
