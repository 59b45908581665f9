import { useState } from 'react';

import { RegisterEvent } from '@/core/reporting';
import { session } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import { Button, CrvDivider, ListEmptyState, MessageDialog } from '@/design-system';
import {
  BookingOrigin,
  BookingType,
  ScheduleStepsNames,
  ScheduleTaggingEnum,
  ScheduleTaggingVariables as about,
  type BookingKind,
} from '@/features/booking-core';
import { ChatRoomFlow } from '@/features/online-chat';
import { openGuide } from '@/features/procedure-search';
import { goBack } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

import { CallButton } from '../../components/CallButton';
import { ChatButton } from '../../components/ChatButton';
import { usePlaceChange } from '../../components/usePlaceChange';
import { useBooking, useSteps, type BookingState } from '../../flow';

const guideOf = (kind: BookingKind) =>
  kind === 'ODONTO' ? Navigators.DENTAL_GUIDE_NAVIGATOR : Navigators.MEDICAL_GUIDE_NAVIGATOR;

/** Tells the member that their search has found nothing, and what they can do. */
export function NothingFound({ search }: { search: string }) {
  const { schedulingType: kind, flow } = useBooking((booking) => booking);
  const isExam = kind === 'EXAM';
  const { data: hasProcedures } = useFeatureFlagQuery(FeatureNameEnum.EXAMS_SPECIALTY_PROCEDURE, isExam);
  const { data: hasSearch } = useFeatureFlagQuery(FeatureNameEnum.MEDICAL_GUIDE_SEMANTIC_PROCEDURE_SEARCH, isExam);
  if (isExam) return hasProcedures && hasSearch ? <ProcedureInstead search={search} /> : <NothingHere />;
  const hasGuide = flow.rules.offersGuide;
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>{t('COMMON.RESULTS_NOT_FOUND')}</ListEmptyState.Title>
      <ListEmptyState.Text>
        {t(
          hasGuide ? 'SCHEDULE.CONSULT_MEDICAL_GUIDE_TEXT' : 'SCHEDULE.CONSULT_MEDICAL_GUIDE_PROVIDERS_TEXT_MAX_RADIUS',
        )}
      </ListEmptyState.Text>
      <ListEmptyState.Actions>
        {hasGuide && (
          <Button mode="contained" onPress={() => openGuide(guideOf(kind))}>
            {t('SCHEDULE.CONSULT_MEDICAL_GUIDE_TITLE')}
          </Button>
        )}
        <ChatButton mode={hasGuide ? 'outlined' : 'contained'} />
        {hasGuide && <CallButton />}
      </ListEmptyState.Actions>
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}

/** Searches in the guide for what the member typed, because it may be a procedure that can't be booked as an exam. */
function ProcedureInstead({ search }: { search: string }) {
  const { next } = useSteps();
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>{t('PROCEDURE_EMPTY_STATE.TITLE')}</ListEmptyState.Title>
      <ListEmptyState.Text>{t('PROCEDURE_EMPTY_STATE.DESCRIPTION')}</ListEmptyState.Text>
      <ListEmptyState.Actions>
        <Button mode="contained" onPress={() => next('procedure', { initialSearchValue: search })}>
          {t('PROCEDURE_EMPTY_STATE.CONSULT_GUIDE')}
        </Button>
        <ChatButton room={ChatRoomFlow.SAC} isCounted />
      </ListEmptyState.Actions>
    </ListEmptyState.Container>
  );
}

/** Tells the member that nothing can be booked in this place. */
export function NothingHere() {
  const { schedulingType: kind, scheduleData } = useBooking((booking) => booking);
  const changePlace = usePlaceChange();
  const hasPlace = kind !== 'TELECONSULTATION';
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>
        {t(kind === 'EXAM' ? 'SCHEDULE.EMPTY_EXAM_SPECIALTY' : 'SCHEDULE.EMPTY_HEALTH_SPECIALTY')}
      </ListEmptyState.Title>
      <ListEmptyState.Text>
        {t(hasPlace ? 'SCHEDULE.TRY_AGAIN_CHANGE_LOCATION' : 'SCHEDULE.NOT_FOUND_SPECIALTIES_AVAILABLE')}
      </ListEmptyState.Text>
      <ListEmptyState.Actions>
        {hasPlace && (
          <Button mode="contained" onPress={scheduleData.district?.byManual ? goBack : changePlace}>
            {t('SCHEDULE.CHANGE_LOCATION_BUTTON')}
          </Button>
        )}
        <ChatButton room={ChatRoomFlow.SAC} isCounted />
      </ListEmptyState.Actions>
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}

const dialogFacts = ({ schedulingType: kind, tapped }: BookingState) => ({
  titulo_modal: 'Verifique a especialidade',
  [about.CURRENT_STEP]: ScheduleStepsNames.SPECIALTY,
  specialty_name: tapped?.dsEspecialidade,
  beneficiary_card: session().selectedBeneficiary?.cdUsuarioC,
  [about.BOOKING_ORIGIN]: BookingOrigin[kind],
  [about.BOOKING_TYPE]: BookingType[kind],
});

/** Helps members who don't find their specialty or exam in the list. */
export function MissedOne() {
  const booking = useBooking((state) => state);
  const { schedulingType: kind, flow } = booking;
  const [isOpen, setIsOpen] = useState(false);
  const isExam = kind === 'EXAM';
  const isDental = kind === 'ODONTO';
  const close = () => setIsOpen(false);
  const log = (event: keyof typeof ScheduleTaggingEnum, hasFacts = true) => {
    if (flow.rules.isCountedInFull('choice'))
      void RegisterEvent(ScheduleTaggingEnum[event], hasFacts ? dialogFacts(booking) : undefined);
  };
  return (
    <>
      <CrvDivider spacing={16} />
      <Button
        mode="outlined"
        onPress={() => {
          setIsOpen(true);
          log('DIDNT_FIND_SPECIALTY', false);
          log('SHOW_VERIFY_SPECIALTY_MODAL', false);
        }}
      >
        {t(isExam ? 'SCHEDULE.DESIRED_EXAM_NOT_FOUND' : 'COMMON.DESIRED_SPECIALTY_NOT_FOUND')}
      </Button>
      <MessageDialog
        visible={isOpen}
        title={t(isExam ? 'COMMON.VERIFY_EXAM' : 'COMMON.VERIFY_SPECIALTY')}
        iconType="confirm"
        heading={t(isExam ? 'COMMON.VERIFY_EXAM' : 'SCHEDULE.NOT_FIND_SPECIALTY')}
        text={t(
          isDental
            ? 'SCHEDULE.CONSULT_ODONTO_GUIDE_EMPTY_STATE_MESSAGE'
            : 'SCHEDULE.CONSULT_MEDICAL_GUIDE_EMPTY_STATE_MESSAGE',
        )}
        onDismiss={close}
      >
        <Button
          mode="contained"
          onPress={() => {
            log('CLICK_CONSULT_PROVIDER_NETWORK');
            close();
            openGuide(guideOf(kind));
          }}
        >
          {t(isDental ? 'COMMON.CONSULT_ODONTO_GUIDE' : 'COMMON.CONSULT_ASSISTANCE')}
        </Button>
        <ChatButton isCounted onPress={() => log('CLICK_TALK_TO_ONLINE_SERVICE')} />
      </MessageDialog>
    </>
  );
}
