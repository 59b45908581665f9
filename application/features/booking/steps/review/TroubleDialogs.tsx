import { useEffect } from 'react';

import { RegisterEvent } from '@/core/reporting';
import { t, type TextKey } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';
import { ScheduleErrorTaggingNames } from '@/features/booking-core';
import { goTo, goHome } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

import { ChatButton } from '../../components/ChatButton';
import { ErrorDialog } from '../../components/ErrorDialog';
import { openMySchedules } from '../../components/openMySchedules';
import { useBooking, useBookingOperations, useSteps } from '../../flow';
import { logFailure } from './events';
import type { Trouble } from './useSending';

interface Props {
  trouble?: Trouble;
  onClose: () => void;
  /** Called if the member wants the appointment although they are already waiting to be called. */
  onSendAnyway: () => void;
}

/** Tells the member why there is no appointment yet, and what they can do. */
export function TroubleDialogs({ trouble, onClose, onSendAnyway }: Props) {
  switch (trouble?.type) {
    case undefined:
      return null;
    case 'waitingRequest':
      return <WaitingRequest onClose={onClose} onConfirm={onSendAnyway} />;
    case 'needsAuthorization':
      return <NeedsAuthorization onClose={onClose} />;
    case 'unknown':
      return (
        <MessageDialog
          title={t('COMMON.WARNING')}
          iconType="info-filled"
          heading={t('REQUEST_SCHEDULE.NO_CONFIRMATION.TITLE')}
          text={t('SCHEDULE.NO_CONFIRMATION_TEXT')}
          onDismiss={onClose}
        >
          <Button
            mode="contained"
            onPress={() => {
              onClose();
              openMySchedules();
            }}
          >
            {t('COMMON.SEE_MY_APPOINTMENTS')}
          </Button>
          <Button mode="outlined" onPress={onClose}>
            {t('COMMON.CLOSE')}
          </Button>
        </MessageDialog>
      );
    case 'unavailableTime':
      return <Failure type="UNAVAILABLE_TIME" onClose={onClose} />;
    case 'cannotConclude':
      return <Failure type="CANT_CONCLUDE_SCHEDULE" onClose={onClose} />;
    case 'refused':
      if (!trouble.reason) break;
      return (
        <ErrorDialog
          visible
          title={t('SCHEDULE.SCHEDULING_ERROR')}
          subTitle={t('SCHEDULE.UNABLE_CONFIRM_APPOINTMENT')}
          description={trouble.reason}
          buttonText={t('COMMON.CLOSE')}
          onClose={onClose}
        />
      );
  }
  return <Failure type="GENERIC_ERROR" onClose={onClose} />;
}

type FailureType = 'CANT_CONCLUDE_SCHEDULE' | 'UNAVAILABLE_TIME' | 'GENERIC_ERROR';
const failures: Record<FailureType, [text: TextKey, button: TextKey]> = {
  CANT_CONCLUDE_SCHEDULE: ['SCHEDULE.ERROR_SCHEDULE_MESSAGE', 'SCHEDULE.BACK_TO_SCHEDULE'],
  UNAVAILABLE_TIME: ['SCHEDULE.ERROR_SCHEDULE_TIME_MESSAGE', 'SCHEDULE.SELECT_ANOTHER_TIME'],
  GENERIC_ERROR: ['SCHEDULE.ERROR_SCHEDULE', 'SCHEDULE.BACK_TO_HOME'],
};

function Failure({ type, onClose }: { type: FailureType; onClose: () => void }) {
  const { next, endWith } = useSteps();
  const { now, loseSlot } = useBookingOperations();
  const { flow, schedulingType: kind, wasInPerson } = useBooking((booking) => booking);
  const isCounted = flow.rules.isCountedInFull('review');
  useEffect(() => {
    if (isCounted) logFailure(ScheduleErrorTaggingNames[type], now());
  }, [isCounted, type, now]);
  const goOn = () => {
    if (isCounted) void RegisterEvent(ScheduleErrorTaggingNames[`${type}_CTA_PRESSED`]);
    onClose();
    if (type === 'UNAVAILABLE_TIME') {
      next('hours');
      loseSlot();
    } else endWith(kind === 'TELECONSULTATION' && !wasInPerson ? 'choice' : 'place');
  };
  const [text, button] = failures[type];
  return (
    <MessageDialog title={t('COMMON.ATTENTION')} iconType="info-filled" text={t(text)} onDismiss={onClose}>
      <Button mode="contained" onPress={goOn}>
        {t(button)}
      </Button>
    </MessageDialog>
  );
}

/** Tells the member that they have already asked to be called for this specialty and are still waiting. */
function WaitingRequest({ onClose, onConfirm }: { onClose: () => void; onConfirm: () => void }) {
  return (
    <MessageDialog
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('SCHEDULE.PACMAN_ACTIVE_SCHEDULE_MODAL.TITLE')}
      text={`${t('SCHEDULE.PACMAN_ACTIVE_SCHEDULE_MODAL.YOU_ALREADY_HAVE_A_WAITING_SCHEDULE')}\n\n${t('SCHEDULE.PACMAN_ACTIVE_SCHEDULE_MODAL.CONTINUE_WITH_THIS_NEW_SCHEDULE_AND_CANCEL_THE_WAITING_SCHEDULE')}`}
      onDismiss={onClose}
    >
      <Button mode="contained" onPress={onConfirm}>
        {t('SCHEDULE.PACMAN_ACTIVE_SCHEDULE_MODAL.CONFIRM')}
      </Button>
      <Button mode="outlined" onPress={onClose}>
        {t('SCHEDULE.PACMAN_ACTIVE_SCHEDULE_MODAL.CANCEL')}
      </Button>
    </MessageDialog>
  );
}

/** Tells the member that the authorization for their sessions ends before this day. */
function NeedsAuthorization({ onClose }: { onClose: () => void }) {
  return (
    <MessageDialog
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      text={`${t('SCHEDULE.PSYCHO_AUTHORIZATION_DATE.TITLE')}\n\n${t('SCHEDULE.PSYCHO_AUTHORIZATION_DATE.SUBTITLE')}`}
      onDismiss={onClose}
    >
      <Button
        mode="contained"
        onPress={() => {
          onClose();
          goHome();
          goTo(Navigators.SOLICITATION_AUTHORIZATION_NAVIGATOR);
        }}
      >
        {t('COMMON.GO_TO_AUTHORIZATION_SOLICITATIONS')}
      </Button>
      <ChatButton isCounted onPress={onClose} />
    </MessageDialog>
  );
}
