import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type SectionList } from 'react-native';

import { useToday } from '@/core/device';
import { t } from '@/core/translations';
import { ConvertTitleCase, getDayName, getLongDateFormat } from '@/core/utils';
import {
  CardListItem,
  FeedbackRequestError,
  LoadingModal,
  LongSectionList,
  NextPage,
  PageLoading,
  useFoundCount,
  useShowFab,
  type TitledSection,
} from '@/design-system';
import type { FreeHours, Professional, ScheduleProfessional } from '@/features/booking-core';

import { PsycotherapyBlockModals } from '../../components/BlockDialogs';
import { StepFrame } from '../../components/StepFrame';
import { logFoundHours } from '../../components/useStepEvents';
import { isRemote, useBooking, useBookingOperations, useSteps } from '../../flow';
import { HoursEmpty } from './HoursEmpty';
import { HoursFilterBar } from './HoursFilterBar';
import { ProfessionalCard } from './ProfessionalCard';
import { RemoteOffer } from './RemoteOffer';
import { holds, useFreeHours, type HoursFilter } from './useFreeHours';
import { useSlot } from './useSlot';

type Row = Professional | (FreeHours & { date: string });

const keyOf = (row: Row): string =>
  'date' in row ? `${row.cdPrestadorFisico}/${row.date}` : String(row.cdPrestadorFisico);

/** Lets the member choose a professional, a day and an hour. */
export function HoursStep() {
  const unit = useBooking(({ scheduleData }) => scheduleData.selectedProvider?.code);
  const { now } = useBookingOperations();
  const { back } = useSteps();
  const today = useToday();
  const turnOf = useCallback(() => `${today}/${now().takenHours ?? 0}`, [today, now]);
  const [turn, setTurn] = useState(turnOf);
  useFocusEffect(
    useCallback(() => {
      setTurn(turnOf());
      if (unit === undefined) back();
    }, [turnOf, unit, back]),
  );
  // The member has chosen another place above this step: on their way back they come to its units.
  if (unit === undefined) return null;
  // The step starts again if the unit changes, if a new day has begun, or if somebody else has taken the chosen hour.
  return <Hours key={`${unit}/${turn}`} turn={turn} />;
}

function Hours({ turn }: { turn: string }) {
  const booking = useBooking((state) => state);
  const { schedulingType: kind, wasInPerson, scheduleData } = booking;
  const { back } = useSteps();
  const { now, goInPerson } = useBookingOperations();
  const [term, setTerm] = useState('');
  const hours = useFreeHours(turn, term);
  const { filter, setFilter, professionals, days, isLoading, isError } = hours;
  const hasHours = days.length > 0;
  const slot = useSlot();
  const [isSearching, setIsSearching] = useState(false);
  const list = useRef<SectionList<Row, TitledSection<Row>>>(null);
  const { showScrollFab, handleScroll } = useShowFab();

  useFocusEffect(
    useCallback(() => {
      if (hasHours && kind !== 'EXAM') logFoundHours(now());
    }, [hasHours, kind, now]),
  );

  const isChoosingName = professionals.length > 0 && !filter.professional && (isSearching || term !== '');
  const stopSearch = (news: HoursFilter = filter) => {
    Keyboard.dismiss();
    setTerm('');
    setIsSearching(false);
    if (news !== filter) setFilter(news);
  };
  const search = (text: string) => {
    // Otherwise the list would show the hours of the professional who was chosen before, under another name.
    const others = filter.professional ? { ...filter, professional: undefined } : filter;
    if (text === '' && others !== filter) return stopSearch(others);
    if (others !== filter) setFilter(others);
    setTerm(text);
    setIsSearching(true);
  };
  const chooseName = (professional: Professional) => {
    stopSearch({ ...filter, professional });
    setTerm(ConvertTitleCase(professional.nmMedico));
  };

  const sections = (): TitledSection<Row>[] => {
    if (isChoosingName) {
      const found = professionals.filter(({ nmMedico }) => holds(nmMedico, term));
      return found.length > 0 ? [{ title: '', data: found }] : [];
    }
    return days.map(({ date, data }) => ({
      title: `${getDayName(date)}, ${getLongDateFormat(date)}`,
      data: data.map((professional) => ({ ...professional, date })),
    }));
  };
  const shown = isLoading && !isChoosingName ? [] : sections();
  const hasRows = shown.length > 0;
  const hasBar = hours.hasDates || (kind === 'ODONTO' && !isLoading && !isError);
  useFoundCount(isChoosingName ? (shown[0]?.data.length ?? 0) : 0, term);

  const renderRow = ({ item }: { item: Row }) => {
    if ('nmMedico' in item)
      return <CardListItem text={ConvertTitleCase(item.nmMedico)} onPress={() => chooseName(item)} />;
    const { date, ...professional } = item;
    const hourOf = (one?: ScheduleProfessional) =>
      one?.date === date && one.cdPrestadorFisico === item.cdPrestadorFisico ? one.hour : undefined;
    return (
      <ProfessionalCard
        date={date}
        professional={professional}
        kind={isRemote(booking) ? 'TELECONSULTATION' : kind}
        chosen={kind === 'EXAM' ? undefined : hourOf(scheduleData.professional)}
        checked={hourOf(slot.checked)}
        onChoose={slot.choose}
      />
    );
  };
  const empty = () => {
    if (isError) {
      return <FeedbackRequestError title={t('SCHEDULE.ERROR_LOADING_PROFESSIONALS')} onRetry={hours.retry} />;
    }
    if (isLoading) return <PageLoading />;
    return (
      <HoursEmpty
        narrowedBy={isChoosingName ? 'search' : filter.professional && 'professional'}
        onClear={() => stopSearch({})}
      />
    );
  };
  const goBackToVisit = () => {
    goInPerson();
    back();
  };
  return (
    <StepFrame
      title={t('SCHEDULE.SELECT_PROFESSIONAL')}
      hasSummary
      hasHours={hasHours}
      onBack={isChoosingName ? () => stopSearch() : wasInPerson ? goBackToVisit : undefined}
      disableScrollView
      scrollFabSectionList={showScrollFab && hasRows}
      customHandleScrollToTop={() => list.current?.scrollToLocation({ sectionIndex: 0, itemIndex: 0 })}
    >
      <LongSectionList<Row>
        ref={list}
        sections={shown}
        keyExtractor={keyOf}
        renderItem={renderRow}
        {...(isChoosingName && { renderSectionHeader: undefined })}
        ListHeaderComponent={
          hasBar ? (
            <HoursFilterBar
              filter={filter}
              onChange={setFilter}
              dates={hours.dates}
              term={term}
              onSearch={search}
              onPressSearch={() => setIsSearching(true)}
            />
          ) : null
        }
        ListEmptyComponent={empty()}
        ListFooterComponent={
          hasRows && !isChoosingName ? (
            <NextPage isLoadingMore={hours.isLoadingMore} isError={isError} loadMore={hours.retry} />
          ) : null
        }
        onEndReachedThreshold={0.1}
        onEndReached={isError ? undefined : hours.loadMore}
        onScroll={handleScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        // If the list always filled the window, it would never notice that the member has reached its end.
        contentContainerStyle={[styles.list, !hasRows && styles.empty, !hasBar && styles.barless]}
      />
      <LoadingModal visible={slot.isLookingForSooner} text={t('SCHEDULE.LOOKING_FOR_BETTER_OPTIONS')} />
      <RemoteOffer visible={slot.offered !== undefined} onAccept={slot.goRemote} onKeep={slot.keepVisit} />
      <PsycotherapyBlockModals visible={slot.refusal !== undefined} code={slot.refusal} onClose={slot.closeRefusal} />
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 24, gap: 12 },
  empty: { flexGrow: 1 },
  barless: { paddingTop: 16 },
});
