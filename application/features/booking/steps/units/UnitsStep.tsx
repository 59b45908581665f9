import { useCallback, useDeferredValue, useMemo, useRef, useState } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import { phoneAddress } from '@/core/device';
import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import {
  LongList,
  openLink,
  Skeleton,
  useFoundCount,
  useShowFab,
  useToast,
  type BottomDrawerHandle,
} from '@/design-system';
import {
  DistanceFilterEnum,
  ScheduleTaggingEnum,
  ScheduleTaggingVariables,
  type BookingProviderUnit,
} from '@/features/booking-core';
import { PhonesDrawer } from '@/features/online-chat';

import { useRequestPermission } from '../../components/RequestOffer';
import { StepFrame } from '../../components/StepFrame';
import { firstFlow, useBooking, useBookingOperations, useSteps } from '../../flow';
import { BlockRow, type BlockPresses } from './BlockRow';
import { blocksOf, type Block } from './blocks';
import { FARTHEST } from './search';
import { UnitDetailsDrawer } from './UnitDetailsDrawer';
import { UnitsBar, UnitsFilter } from './UnitsBar';
import { useUnits } from './useUnits';

const missing = { place: [], near: [], isWithoutOwn: false, isClosedSpecialty: false, isMissing: true };

interface Row {
  key: string;
  block: Block;
}

/** The same unit may be in two lists, so its code alone is no key. */
function withKeys(blocks: Block[]): Row[] {
  const times = new Map<string, number>();
  return blocks.map((block) => {
    const name = 'unit' in block ? `${block.is}/${block.unit.code}/${block.unit.name}` : JSON.stringify(block);
    const time = times.get(name) ?? 0;
    times.set(name, time + 1);
    return { key: `${name}/${time}`, block };
  });
}

/** Lets the member choose a unit. */
export function UnitsStep() {
  const { flow, schedulingType, wasInPerson, scheduleData } = useBooking((booking) => booking);
  const kind = wasInPerson ? 'HEALTH' : schedulingType;
  const isFirstFlow = flow === firstFlow;
  const isCounted = flow.rules.isCountedInFull('units');
  const isAroundPhone = !scheduleData.district?.byManual;
  const { next } = useSteps();
  const { chooseUnit, goRemote } = useBookingOperations();
  const { createToast } = useToast();
  const { filter, apply, units, partners } = useUnits();
  const [typed, setTyped] = useState('');
  const search = useDeferredValue(typed);
  const found = useMemo(() => units.data ?? { ...missing, distance: filter.distance }, [units.data, filter.distance]);

  const [shownUnit, setShownUnit] = useState<BookingProviderUnit>();
  const details = useRef<BottomDrawerHandle>(null);
  const phones = useRef<BottomDrawerHandle>(null);
  const filters = useRef<BottomDrawerHandle>(null);
  const list = useRef<FlatList<Row>>(null);
  const { showScrollFab, handleScroll } = useShowFab();

  // The partners stand below, and may come later.
  const isKnown = units.isFetched;
  const { data: called = partners.isFetched ? 'missing' : 'awaited' } = partners;
  const rows = useMemo(
    () => (isKnown ? withKeys(blocksOf({ kind, found, partners: called ?? undefined, search, isAroundPhone })) : []),
    [isKnown, kind, found, called, search, isAroundPhone],
  );
  const isEmpty = rows[0]?.block.is === 'empty';
  const isFarthest = found.distance === FARTHEST;
  // Units that the search hides are there all the same.
  const { support = [], accredited = [] } = partners.data ?? {};
  const hasUnits = [found.place, found.near, support, accredited].some(({ length }) => length > 0);
  const permission = useRequestPermission(isEmpty && isFarthest && !hasUnits);
  useFoundCount(rows.filter(({ block }) => 'unit' in block).length, search);

  const hasDistance = found.distance > 0;
  const openFilter = useCallback(() => filters.current?.open(), []);
  const on = useMemo<BlockPresses>(() => {
    return {
      choose: (unit) => {
        void RegisterEvent(ScheduleTaggingEnum.SELECT_CLINIC);
        chooseUnit(unit);
        next('hours');
        if (isCounted) void RegisterEvent(ScheduleTaggingEnum.CLICK_SELECTED_UNIT);
        if (isFirstFlow) {
          void RegisterEvent(ScheduleTaggingEnum.SELECT_SPECIALTY, {
            [ScheduleTaggingVariables.SCHEDULE_TYPE]: unit.telemedicine ? 'teleconsulta' : 'presencial',
          });
        }
      },
      goRemote: () => {
        void RegisterEvent(ScheduleTaggingEnum.SELECT_CLINIC);
        goRemote();
        next('hours');
        void RegisterEvent(ScheduleTaggingEnum.SELECTED_TELECONSULTATION);
      },
      showDetails: (unit) => {
        setShownUnit(unit);
        details.current?.open();
      },
      call: (unit) => {
        const [first, ...others] = unit.phone ?? [];
        if (!first) return createToast({ title: t('COMMON.PHONE_UNAVAILABLE'), duration: 2000 });
        if (others.length === 0) return void openLink(phoneAddress(first));
        setShownUnit(unit);
        phones.current?.open();
      },
      filter: () => {
        if (isCounted)
          void RegisterEvent(DistanceFilterEnum[hasDistance ? 'CLICK_CHANGE_DISTANCE' : 'CLICK_SEARCH_UNITS']);
        openFilter();
      },
      changePlace: () => {
        if (isCounted) void RegisterEvent(ScheduleTaggingEnum.CHANGE_CARE_LOCATION);
      },
    };
  }, [chooseUnit, createToast, goRemote, hasDistance, isCounted, isFirstFlow, next, openFilter]);

  const isNarrowed = filter.neighborhood !== undefined || filter.isAdapted === true;
  const rowProps = {
    on,
    distance: found.distance,
    filterLabel: t(
      isNarrowed
        ? 'SCHEDULE.CHANGE_FILTER'
        : hasDistance
          ? 'SCHEDULE.BUTTON_DISTANCE.CHANGE_DISTANCE'
          : 'SCHEDULE.SEARCH_NEXT_RIRUDIVIR',
    ),
    emptyReason: found.isClosedSpecialty
      ? 'closed'
      : permission?.isAllowed
        ? 'request'
        : isFarthest
          ? 'farthest'
          : 'none',
    hasRequest: permission?.hasRequest ?? false,
    units,
    partners,
    hasPressableUnits: called === null && (kind === 'HEALTH' || kind === 'TELECONSULTATION'),
  } as const;

  const isLoading = !isKnown || (isEmpty && !permission);
  return (
    <StepFrame
      title={t('SCHEDULE.SELECT_UNIT')}
      hasSummary
      disableScrollView
      scrollFab={showScrollFab && !isEmpty}
      flatListRef={list}
    >
      <LongList
        ref={list}
        data={isLoading ? [] : rows}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => <BlockRow block={item.block} {...rowProps} />}
        ListHeaderComponent={
          !isLoading && !(isEmpty && found.isClosedSpecialty) ? (
            <UnitsBar
              search={typed}
              onSearch={setTyped}
              onFilter={kind === 'TELECONSULTATION' ? undefined : openFilter}
              isFiltered={hasDistance || isNarrowed}
            />
          ) : null
        }
        ListEmptyComponent={UnitsLoading}
        onScroll={handleScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <UnitDetailsDrawer modalRef={details} unit={shownUnit} />
      <PhonesDrawer modalizeRef={phones} phones={shownUnit?.phone} />
      {kind !== 'TELECONSULTATION' && (
        <UnitsFilter
          modalRef={filters}
          applied={{ ...filter, distance: found.distance }}
          onApply={(next) => {
            setTyped('');
            apply(next);
          }}
        />
      )}
    </StepFrame>
  );
}

function UnitsLoading() {
  return (
    <View role="progressbar" aria-label={t('COMMON.LOADING')} style={styles.loading}>
      {[85, 24, 85].map((height, at) => (
        <Skeleton key={at} infinite rounded width="100%" height={height} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 16, paddingHorizontal: 16, paddingBottom: 88 },
  loading: { gap: 16, paddingTop: 16 },
});
