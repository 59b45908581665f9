import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOpening, withinTenSeconds } from '@/core/query';
import { RegisterEvent } from '@/core/reporting';
import { t, type TextKey } from '@/core/translations';
import { Button, CustomHeader, Layout, PageLoading, Text, useTheme } from '@/design-system';
import { ScheduleTaggingEnum, type BookedAppointment, type BookingKind } from '@/features/booking-core';
import { findUpcoming, openScheduleDetails } from '@/features/schedules';
import { useBackGuard } from '@/navigation/moves';

import { BookedCard } from '../../components/BookedCard';
import { ErrorDialog } from '../../components/ErrorDialog';
import { afterChoice, useBooking, useBookingOperations, useBookingRequest, useSteps } from '../../flow';

const titles: Record<BookingKind, TextKey> = {
  HEALTH: 'SCHEDULE.REPLACE_HEALTH',
  TELECONSULTATION: 'SCHEDULE.REPLACE_TELECONSULTATION',
  ODONTO: 'SCHEDULE.REPLACE_ODONTO',
  EXAM: 'SCHEDULE.REPLACE_EXAM',
};

const words: Record<BookingKind, { question: TextKey; button: TextKey }> = {
  HEALTH: { question: 'SCHEDULE.HAVE_HEALTH_SCHEDULED_CONTINUE_REPLACE', button: 'SCHEDULE.REPLACE_HEALTH' },
  TELECONSULTATION: {
    question: 'SCHEDULE.HAVE_TELECONSULTATION_SCHEDULED_CONTINUE_REPLACE',
    button: 'SCHEDULE.REPLACE_TELECONSULTATION',
  },
  ODONTO: { question: 'SCHEDULE.HAVE_HEALTH_SCHEDULED_CONTINUE_REPLACE', button: 'SCHEDULE.REPLACE_HEALTH' },
  EXAM: { question: 'SCHEDULE.HAVE_EXAM_SCHEDULED_CONTINUE_REPLACE', button: 'SCHEDULE.REPLACE_EXAM' },
};

/** Tells the member that they already have an appointment for the same, and lets them replace it. */
export function ReplaceStep() {
  const existing = useBooking((booking) => booking.existing);
  const { back } = useSteps();
  useEffect(() => {
    if (existing) void RegisterEvent(ScheduleTaggingEnum.HAS_EXISTING_SCHEDULE_SPECIALTY);
    else back();
  }, [existing, back]);
  return existing ? <Offer met={existing} /> : null;
}

/**
 * The appointment as it is now. The member can open its details from here, and cancel or change it there. `data` is
 * null if it is gone. If nobody can tell, it stays as it was.
 */
function useExisting(met: BookedAppointment) {
  const { exam, specialty } = useBooking(({ scheduleData }) => scheduleData);
  const { source, options } = useBookingRequest('existing', met.codeSchedule);
  const choice = exam ?? specialty;
  const query = useQuery({
    ...options,
    initialData: met,
    staleTime: Infinity,
    refetchOnWindowFocus: 'always',
    queryFn: async ({ signal }) => (choice && (await withinTenSeconds(source.findBooked(choice, signal)))) ?? null,
  });
  const { refetch } = query;
  const isFirstVisit = useRef(true);
  useFocusEffect(
    useCallback(() => {
      if (!isFirstVisit.current) void refetch();
      isFirstVisit.current = false;
    }, [refetch]),
  );
  return query;
}

function Offer({ met }: { met: BookedAppointment }) {
  const { colors } = useTheme();
  const { next, replace, back } = useSteps();
  const { now, replaceAppointment, keepAppointment } = useBookingOperations();
  const kind = useBooking(({ schedulingType }) => schedulingType);
  const { data, isFetching, refetch } = useExisting(met);
  const isGone = data === null;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isGone || !isFocused) return;
    keepAppointment();
    back();
  }, [isGone, isFocused, keepAppointment, back]);
  const existing = data ?? met;
  // If a teleconsultation replaces a visit, the texts still speak of a visit.
  const existingKind = kind === 'TELECONSULTATION' && !existing.isTelemedicine ? 'HEALTH' : kind;
  const { question, button } = words[existing.isTelemedicine ? 'TELECONSULTATION' : existingKind];
  const { isSearching, isMissing, open, close } = useDetails(existing, () => void refetch());
  const giveUp = () => {
    keepAppointment();
    back();
  };
  useBackGuard(giveUp);

  const goOn = () => {
    replaceAppointment({ codeSchedule: existing.codeSchedule, flExecutaSessao: existing.flExecutaSessao });
    const booking = now();
    const isNearVisit = !booking.scheduleData.district?.byManual && (kind === 'ODONTO' || kind === 'EXAM');
    (isNearVisit ? next : replace)(afterChoice(booking));
  };
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t(titles[existingKind])} rightButtonAction={giveUp} />}
      band={
        <View style={[styles.band, { backgroundColor: colors.PRIMARY }]}>
          <Text size={20} weight={600} bold lineHeight={32} color="WHITE">
            {t(question)}
          </Text>
        </View>
      }
      footer={
        <View style={styles.buttons}>
          <Button mode="contained" disabled={isFetching || isGone} debounceOnPressTime={2000} onPress={goOn}>
            {t(button)}
          </Button>
          <Button mode="outlined" onPress={giveUp}>
            {t('COMMON.GO_BACK')}
          </Button>
        </View>
      }
    >
      {isFetching || isGone ? (
        <PageLoading />
      ) : (
        <View style={styles.card}>
          <BookedCard appointment={existing} kind={existingKind} onDetails={open} isOpening={isSearching} />
        </View>
      )}
      <ErrorDialog
        visible={isMissing}
        title={t('COMMON.ERROR_LOADING')}
        subTitle={t('SCHEDULE.ERROR_LOADING_APPOINTMENT_DETAILS')}
        description={t('SCHEDULE.NOT_LOAD_APPOINTMENT_DETAILS')}
        buttonText={t('COMMON.CLOSE')}
        onClose={close}
      />
    </Layout>
  );
}

/** Opens the appointment's details. If the member's list doesn't contain it any more, `onMissing` is called. */
function useDetails({ codeSchedule, typeSchedule }: BookedAppointment, onMissing: () => void) {
  const [isMissing, setIsMissing] = useState(false);
  const { open, isOpening } = useOpening(async () => {
    const wanted = { nuConsulta: codeSchedule, tipoConsulta: typeSchedule };
    const schedule = await findUpcoming(wanted).catch(() => undefined);
    return () => {
      if (schedule) return openScheduleDetails(schedule);
      setIsMissing(true);
      return onMissing();
    };
  });
  return { isSearching: isOpening, isMissing, open, close: () => setIsMissing(false) };
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingBottom: 16 },
  buttons: { gap: 8 },
  card: { padding: 16 },
});
