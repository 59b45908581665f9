import { useEffect, useState } from 'react';

import { RegisterEvent } from '@/core/reporting';
import { t, type TextKey } from '@/core/translations';
import { Button, CustomHeader, Layout, MessageDialog } from '@/design-system';
import { AppointmentSummary, HeaderFeedback, ProtocolIconBox } from '@/features/appointment-summary';
import { ScheduleTaggingEnum, type BookingKind } from '@/features/booking-core';
import { useRateApp } from '@/features/ratings';
import { goTo, goHome, useBackGuard } from '@/navigation/moves';
import { holdPlace } from '@/navigation/place';
import { Navigators, RatingAppScreens } from '@/navigation/names';

import { leaveForMySchedules } from '../../components/openMySchedules';
import { useBookingSummary } from '../../components/useBookingSummary';
import { logStep } from '../../components/useStepEvents';
import { isRemote, useBooking, useBookingOperations } from '../../flow';
import { logSuccess } from './events';

const titles: Record<BookingKind, TextKey> = {
  HEALTH: 'SCHEDULE.APPOINTMENT_SCHEDULED',
  TELECONSULTATION: 'SCHEDULE.APPOINTMENT_TELECONSULTATION',
  ODONTO: 'SCHEDULE.APPOINTMENT_SCHEDULED',
  EXAM: 'SCHEDULE.EXAM_SCHEDULED',
};

/** Tells the member that the appointment is made. From here they can't go back into the booking. */
export function ConfirmationStep() {
  const { now } = useBookingOperations();
  const booking = useBooking((state) => state);
  const { summary, preparation } = useBookingSummary();
  const { schedulingType: kind, scheduleData, flow } = booking;
  const { district, selectedProvider: unit } = scheduleData;
  const isCounted = flow.rules.isCountedInFull('confirmation');
  const log = (
    event:
      | 'CLICK_UNDERSTOOD_MODAL'
      | 'CLICK_DOWNLOAD_SCHEDULING'
      | 'CLICK_SAVE_TO_CALENDAR'
      | 'CLICK_VIEW_MY_SCHEDULINGS'
      | 'CLICK_BENEFITS_CLUB',
  ) => {
    if (isCounted) void RegisterEvent(ScheduleTaggingEnum[event]);
  };
  useBackGuard(goHome);
  useEffect(() => {
    logStep(now(), 'confirmation', true);
    logSuccess(now());
  }, [now]);

  const done = t(
    isRemote(booking)
      ? 'SCHEDULE.TELECONSULTATION_SCHEDULED_SUCCESSFULLY'
      : kind === 'EXAM'
        ? 'SCHEDULE.EXAM_SCHEDULED_SUCCESSFULLY'
        : 'SCHEDULE.APPOINTMENT_SCHEDULED_SUCCESSFULLY',
  );
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('SCHEDULE.CONFIRMATION')} rightButtonAction={goHome} />}
      footer={
        <Button
          mode="contained"
          onPress={() => {
            log('CLICK_VIEW_MY_SCHEDULINGS');
            leaveForMySchedules();
          }}
        >
          {t('COMMON.SEE_MY_APPOINTMENTS')}
        </Button>
      }
    >
      <HeaderFeedback title={done} />
      <AppointmentSummary
        {...summary}
        mapText={t(flow.rules.isShownOnMap ? 'COMMON.SEE_DIRECTIONS' : 'COMMON.HOW_TO_GET')}
        onRecommend={() => log('CLICK_BENEFITS_CLUB')}
        keeping={{
          stateCode: isRemote(booking) ? undefined : (unit?.stateCode ?? district?.cdUf ?? ''),
          entry: {
            title: t('COMMON.APPOINTMENT'),
            notes: summary.clinic,
            // Undefined for a teleconsultation, because the member doesn't have to go anywhere.
            location: summary.address,
          },
          onKeep: (as) => log(as === 'calendar' ? 'CLICK_SAVE_TO_CALENDAR' : 'CLICK_DOWNLOAD_SCHEDULING'),
        }}
      />
      {preparation}
      <Done
        kind={kind}
        protocol={summary.protocol}
        specialty={summary.specialty}
        onClose={() => log('CLICK_UNDERSTOOD_MODAL')}
      />
    </Layout>
  );
}

interface DoneProps {
  kind: BookingKind;
  protocol?: string;
  specialty?: string;
  onClose: () => void;
}

/**
 * A dialog that opens once and tells the member that it worked. When it is closed, the member may be asked to rate the
 * booking.
 */
function Done({ kind, protocol, specialty, onClose }: DoneProps) {
  const { enableAppRating } = useRateApp();
  const [isOpen, setIsOpen] = useState(true);
  const close = async () => {
    setIsOpen(false);
    onClose();
    const isHere = holdPlace();
    if (!(await enableAppRating(kind)) || !isHere()) return;
    const params = { specialty, type: kind, rateLastAppointment: true };
    goTo(Navigators.RATING_APP_NAVIGATOR, RatingAppScreens.RATING_APP, params);
  };
  return (
    <MessageDialog
      visible={isOpen}
      title={t(titles[kind])}
      iconType="success"
      heading={t(
        kind === 'EXAM' ? 'SCHEDULE.EXAM_SCHEDULED_SUCCESSFULLY' : 'SCHEDULE.APPOINTMENT_SCHEDULED_SUCCESSFULLY',
      )}
      text={t(kind === 'EXAM' ? 'SCHEDULE.RESCHEDULE_CANCEL_EXAM' : 'SCHEDULE.RESCHEDULE_CANCEL_APPOINTMENT')}
      details={
        protocol && <ProtocolIconBox title={t('COMPONENTS.SCHEDULE_DETAIL.SCHEDULING_PROTOCOL')} protocol={protocol} />
      }
      onDismiss={() => void close()}
    />
  );
}
