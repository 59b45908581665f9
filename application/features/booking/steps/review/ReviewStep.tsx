import { useFocusEffect } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';

import { RegisterEvent } from '@/core/reporting';
import { contactsQuery } from '@/core/services';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { Button, PageLoading } from '@/design-system';
import { AppointmentSummary } from '@/features/appointment-summary';
import {
  ScheduleTaggingEnum,
  ScheduleTaggingVariables as about,
  ScheduleTypeTaggingNames,
} from '@/features/booking-core';

import { ScheduleTypeModal } from '../../components/ChangeDialog';
import { StepFrame } from '../../components/StepFrame';
import { titleOf } from '../../components/titles';
import { useBookingSummary } from '../../components/useBookingSummary';
import { useChanges } from '../../components/useChanges';
import { isRemote, useBooking, useBookingOperations, useSteps } from '../../flow';
import { TroubleDialogs } from './TroubleDialogs';
import { useSending } from './useSending';

/** The names of the changes in analytics. */
const changed = {
  day: 'Data e profissional',
  specialty: 'Especialidade',
  unit: 'Unidade de atendimento',
  place: 'Local de atendimento',
};

/** Shows everything that the member has chosen, before it is booked. */
export function ReviewStep() {
  const { back } = useSteps();
  const { now } = useBookingOperations();
  const booking = useBooking((state) => state);
  const { summary, preparation } = useBookingSummary();
  const { ask, dialog } = useChanges();
  const { isSending, isAsking, send, sendAnyway, trouble, close } = useSending();
  // Loads the contacts again if that has failed before, because the clinic needs them to reach the member.
  useQuery(contactsQuery(useAuth().selectedBeneficiary?.cdUsuarioC));
  const { schedulingType: kind, scheduleData, flow } = booking;
  const isCounted = flow.rules.isCountedInFull('review');
  const isNew = scheduleData.codeSchedule === undefined;

  useFocusEffect(
    useCallback(() => {
      void RegisterEvent(ScheduleTaggingEnum.ACESSED_STAGE_REVISION, {
        [about.SCHEDULE_TYPE]: ScheduleTypeTaggingNames[now().schedulingType],
        [about.SELECTED_SPECIALTY]: titleOf(now()),
      });
    }, [now]),
  );

  const goBack = () => {
    if (isCounted) void RegisterEvent(ScheduleTaggingEnum.CLICK_BACK_STEP);
    back();
  };
  const confirm = () => {
    if (isCounted) void RegisterEvent(ScheduleTaggingEnum.CLICK_CONFIRM_SCHEDULING);
    send();
  };
  const change = (what: keyof typeof changed, go: () => void) => () => {
    if (isCounted) {
      void RegisterEvent(ScheduleTaggingEnum.CHANGE_INITIAL_OPTIONS_DATA, { [about.CHANGE_TYPE]: changed[what] });
    }
    go();
  };
  const { PROVIDER, LOCATION, SPECIALTY, EXAM } = ScheduleTypeModal;
  const isUnitOpen = !isRemote(booking) && (isNew || kind !== 'EXAM');
  const { openAddressInMap } = summary;
  return (
    <StepFrame
      title={t('SCHEDULE.REVIEW_SCHEDULE')}
      hasHours
      isBusy={isAsking}
      footer={
        !isSending && (
          <>
            <Button mode="outlined" onPress={goBack}>
              {t('COMMON.GO_BACK')}
            </Button>
            <Button
              mode="contained"
              loading={isAsking}
              disabled={isAsking || !scheduleData.professional}
              onPress={confirm}
            >
              {t('SCHEDULE.CONFIRM_APPOINTMENT')}
            </Button>
          </>
        )
      }
    >
      {isSending ? (
        <PageLoading />
      ) : (
        <AppointmentSummary
          {...summary}
          showTrevanse={false}
          openAddressInMap={
            openAddressInMap &&
            (() => {
              if (isCounted) void RegisterEvent(ScheduleTaggingEnum.CLICK_SEE_WAY);
              openAddressInMap();
            })
          }
          changes={{
            day: change('day', goBack),
            specialty: isNew ? change('specialty', () => ask(kind === 'EXAM' ? EXAM : SPECIALTY)) : undefined,
            unit: isUnitOpen ? change('unit', () => ask(PROVIDER)) : undefined,
            place: isNew ? change('place', () => ask(LOCATION)) : undefined,
          }}
        />
      )}
      {preparation}
      {dialog}
      <TroubleDialogs trouble={trouble} onClose={close} onSendAnyway={sendAnyway} />
    </StepFrame>
  );
}
