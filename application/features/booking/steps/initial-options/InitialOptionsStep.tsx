import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsLogCustomDefinition, getScheduleTypeString, RegisterEvent } from '@/core/reporting';
import { contactsQuery, judgeContacts } from '@/core/services';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { formatPersonName, Mask, memberName } from '@/core/utils';
import {
  Button,
  FeedbackRequestError,
  PageLoading,
  ProfileRequiredModal,
  WrongContactInfoModalWarning,
} from '@/design-system';
import {
  ScheduleCanceledValues,
  ScheduleChangeTypeTaggingNames,
  ScheduleStepsNames,
  ScheduleTaggingEnum,
  ScheduleTaggingVariables,
} from '@/features/booking-core';
import { bookingTitle } from '@/features/booking-gates';
import { CardLocation } from '@/features/location';
import { ChosenPersonCard } from '@/features/plans';
import { ContactInfo } from '@/features/start-booking';

import { StepBand } from '../../components/StepBand';
import { StepFrame } from '../../components/StepFrame';
import { useCityChoice } from '../../components/useCityChoice';
import { useShownEvent } from '../../components/useStepEvents';
import { useBooking, useBookingOperations, useSteps } from '../../flow';
import { ContactsDialog } from './ContactsDialog';
import { useServedRegion } from './useServedRegion';

const step = { [ScheduleTaggingVariables.CURRENT_STEP]: ScheduleStepsNames.CONFIRM_USER_DATA };
const logChange = (what: keyof typeof ScheduleChangeTypeTaggingNames) =>
  void RegisterEvent(ScheduleTaggingEnum.CHANGE_INITIAL_OPTIONS_DATA, {
    [ScheduleTaggingVariables.CHANGE_TYPE]: ScheduleChangeTypeTaggingNames[what],
  });

/**
 * Asks for whom and where the appointment is, and shows the member's contacts. Bookings begin here if no drawer has
 * asked all this before.
 */
export function InitialOptionsStep() {
  const { next } = useSteps();
  const { setPlace } = useBookingOperations();
  const { schedulingType: kind, scheduleData } = useBooking((booking) => booking);
  const { selectedBeneficiary } = useAuth();
  const chooseCity = useCityChoice();
  const contactsAnswer = useQuery({
    ...contactsQuery(selectedBeneficiary?.cdUsuarioC),
    refetchOnMount: 'always',
  });
  const region = useServedRegion(kind);
  const [isAsking, setIsAsking] = useState(false);
  // Dialogs open above all screens, so this one has to close when the member goes to their profile.
  const isFocused = useIsFocused();

  useShownEvent(ScheduleStepsNames.CONFIRM_USER_DATA);

  const isRemote = kind === 'TELECONSULTATION';
  const place = scheduleData.district?.nmCidade ? scheduleData.district : region.data;
  const verdicts = judgeContacts(contactsAnswer.data);
  const { telefone = '', email = '' } = contactsAnswer.data?.body?.contato ?? {};
  const isUnreadable = verdicts.email === 'unreadable';
  const isMissing = [verdicts.phone, verdicts.email].some((verdict) => verdict === 'missing' || verdict === 'empty');
  const wrong = verdicts.phone === 'malformed' ? 'PHONE' : verdicts.email === 'malformed' ? 'EMAIL' : undefined;
  const isWaiting = contactsAnswer.isFetching || region.isLoading;
  const contacts = {
    name: memberName(selectedBeneficiary, formatPersonName),
    phone: Mask.phone(telefone),
    email,
  };

  const confirm = () => {
    void RegisterEvent(ScheduleTaggingEnum.CONFIRM_INITIAL_OPTIONS);
    setIsAsking(true);
  };
  const goOn = () => {
    setIsAsking(false);
    if (!isRemote && place) setPlace({ ...place, byManual: kind === 'ODONTO' });
    next('choice');
  };
  const logLeaving = () => {
    void analyticsLogCustomDefinition('abandon_schedule', getScheduleTypeString(kind));
    void RegisterEvent(ScheduleTaggingEnum.CONFIRM_DISCARD, {
      ...step,
      [ScheduleTaggingVariables.HAD_AVAILABLE_TIMES]: ScheduleCanceledValues.USER_NOT_ARRIVED_AVAILABLE_TIME_STEP,
    });
  };

  const content = () => {
    if (isWaiting) return <PageLoading />;
    if (isUnreadable) return <FeedbackRequestError onRetry={() => void contactsAnswer.refetch()} />;
    return (
      <View style={styles.options}>
        <ChosenPersonCard
          onChange={() => {
            logChange('PLAN_BENEFICIARY');
            next('person');
          }}
        />
        {!isRemote && (
          <CardLocation
            locationData={{ cityParam: place?.nmCidade, stateParam: place?.nmUf }}
            handleLocationAction={() => {
              logChange('LOCATION');
              chooseCity('initialOptions');
            }}
          />
        )}
        <ContactInfo phone={contacts.phone} email={contacts.email} />
      </View>
    );
  };
  const isReady = !isWaiting && !isUnreadable;
  return (
    <StepFrame
      title={bookingTitle(kind)}
      band={<StepBand>{t('SCHEDULE.CHECK_DATA_BEFORE_PROCEEDING')}</StepBand>}
      hasNoBack
      onLeave={logLeaving}
      footer={
        isReady && (
          <Button
            mode="contained"
            disabled={isMissing || wrong !== undefined || !selectedBeneficiary || !(isRemote || place)}
            onPress={confirm}
          >
            {t('COMMON.CONFIRM_SELECTION')}
          </Button>
        )
      }
    >
      {content()}
      <ContactsDialog visible={isAsking} {...contacts} onClose={() => setIsAsking(false)} onConfirm={goOn} />
      <ProfileRequiredModal visible={isFocused && isReady && isMissing} onClose={() => undefined} />
      <WrongContactInfoModalWarning
        visible={isFocused && isReady && !isMissing && wrong !== undefined}
        wrongField={wrong}
      />
    </StepFrame>
  );
}

const styles = StyleSheet.create({ options: { padding: 16, gap: 24 } });
