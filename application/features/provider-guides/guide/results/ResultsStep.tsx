import { useQuery } from '@tanstack/react-query';
import { useCallback, useDeferredValue, useMemo, useRef, useState } from 'react';
import { StyleSheet, View, type SectionList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RegisterEvent } from '@/core/reporting';
import { useAuth, useSuspendedContract } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t, Trans, type TextKey } from '@/core/translations';
import { capitalizeFirstLetters, ConvertTitleCase } from '@/core/utils';
import { SERVICE_TYPE_ENUM } from '@/core/vocabulary/medicalServiceTypes';
import { OrdersEnum, OwnNetworkTitle } from '@/core/vocabulary/providers';
import {
  Alert,
  Button,
  CrvDivider,
  LongSectionList,
  PageLoading,
  SearchFilter,
  Text,
  useFoundCount,
  useLargeLetters,
  useShowFab,
  type BottomDrawerHandle,
} from '@/design-system';
import { RadiusDrawer } from '@/features/location';
import { PhonesDrawer } from '@/features/online-chat';

import { GuideFrame } from '../components/GuideFrame';
import { RNModal } from '../components/Qualifications';
import { EmptyResultRirudIvir, ErrorCard, NoResultCard } from '../components/ResultCards';
import type { GuideDefinition, Search } from '../definition';
import { ProviderDetailsDrawer, type Opened } from '../details/ProviderDetailsDrawer';
import type { GuideUnit, Section, SectionKind } from '../records';
import { useGuide, useGuideOperations } from '../store';
import { unitsQuery } from '../useGuideQuery';
import { useGuideSteps } from '../useGuideSteps';
import { useManualPlace } from '../useManualPlace';
import { DEFAULT_DISTANCE, DISTANCES } from './distance';
import { FilterDrawer } from './FilterDrawer';
import { ProviderCard, type UnitPresses } from './ProviderCard';
import { bookingKindOf, useCall } from './useUnitActions';
import { visibleSections, type Filter } from './visibleUnits';

/** The units that were found, always for the search with which the screen was opened. */
export function ResultsStep() {
  const [search] = useState(useGuideOperations().search);
  return search ? <Results search={search} /> : null;
}

function Results({ search }: { search: Search }) {
  const guide = useGuide();
  const { texts } = guide;
  const isDental = guide.name === 'dental';
  const { back } = useGuideSteps();
  const { resetStates } = useGuideOperations();
  const member = useAuth().selectedBeneficiary?.cdUsuarioC;
  const [distance, setDistance] = useState(DEFAULT_DISTANCE);
  const { data, isFetching, isError, refetch } = useQuery({
    ...unitsQuery(guide, member, search, distance),
    // The dental guide has already searched before it opened this screen.
    refetchOnMount: isDental ? false : 'always',
  });

  const newSearch = () => {
    back();
    resetStates();
  };
  if (isError && !isFetching) return <ErrorCard title={t(texts.title)} place={search.place} goBack={newSearch} />;
  if (data === null && !isFetching) return <NoResultCard place={search.place} goBack={newSearch} />;
  return (
    <ResultList
      search={search}
      sections={isFetching || !data ? undefined : data}
      distance={distance}
      changeDistance={(next) => (next === distance ? void refetch() : setDistance(next))}
      newSearch={newSearch}
    />
  );
}

interface ListProps {
  search: Search;
  /** None while they are searched for. */
  sections?: readonly Section[];
  distance: number;
  changeDistance: (distance: number) => void;
  newSearch: () => void;
}

function ResultList({ search, sections, distance, changeDistance, newSearch }: ListProps) {
  const { place, service } = search;
  const guide = useGuide();
  const { bottom } = useSafeAreaInsets();
  const { isSuspended } = useSuspendedContract();
  const hasRemote = service === SERVICE_TYPE_ENUM.CONSULTORIOS_CLINICAS && !isSuspended;
  const hasRadius = useFeatureFlagQuery(FeatureNameEnum.MEDICAL_GUIDE_DISTANCE, guide.name === 'medical').data === true;
  const initial: Filter = { sort: place.isByManual ? OrdersEnum.ASC : undefined };
  const [filter, setFilter] = useState(initial);
  const [typed, setTyped] = useState('');
  const text = useDeferredValue(typed);

  const [opened, setOpened] = useState<Opened>();
  const [phones, setPhones] = useState<readonly string[]>([]);
  const [hasLegend, setHasLegend] = useState(false);
  const details = useRef<BottomDrawerHandle>(null);
  const phonesDrawer = useRef<BottomDrawerHandle>(null);
  const filters = useRef<BottomDrawerHandle>(null);
  const list = useRef<SectionList<GuideUnit, ShownSection>>(null);
  const { showScrollFab, handleScroll } = useShowFab();

  const shown = useMemo(() => {
    return visibleSections(sections ?? [], { text, filter, place, hasDistanceOrder: guide.hasDistanceOrder })
      .filter(({ kind }) => kind !== 'remote' || hasRemote)
      .map((section) => ({ ...section, title: titleOf(section.kind, search, guide) }));
  }, [sections, text, filter, place, guide, search, hasRemote]);
  useFoundCount(shown.flatMap(({ data }) => data).length, text);

  const openPhones = useCallback((numbers: readonly string[]) => {
    setPhones(numbers);
    phonesDrawer.current?.open();
  }, []);
  const call = useCall(openPhones);
  const presses = useMemo<UnitPresses>(
    () => ({
      call,
      showLegend: () => setHasLegend(true),
      showDetails: (unit, section) => {
        if (guide.name === 'medical') void RegisterEvent('click_ver_detalhes');
        setOpened({ unit, section });
        details.current?.open();
      },
    }),
    [call, guide],
  );
  const { next } = useGuideSteps();
  const chooseByHand = useManualPlace();
  const { resetStates } = useGuideOperations();
  // Another place by hand after the phone's, otherwise with all ways to one.
  const changePlace = () => {
    if (guide.name === 'dental') resetStates();
    if (place.isByManual) next('place');
    else chooseByHand();
  };
  const count = (filter.sort ? 1 : 0) + (filter.neighborhood ? 1 : 0);
  const hasDistance = !filter.neighborhood;
  // Letters that large leave no room for a search that stays.
  const isPanelScrolling = useLargeLetters();
  const renderUnit = useCallback(
    ({ item, section }: { item: GuideUnit; section: ShownSection }) => (
      <View style={styles.unit}>
        <ProviderCard
          unit={item}
          section={section.kind}
          hasDistance={hasDistance}
          isBySchedule={place.isBySchedule}
          {...presses}
        />
      </View>
    ),
    [hasDistance, place.isBySchedule, presses],
  );

  const panel = (
    <SearchFilter.Container>
      <SearchFilter.Actions gap={8}>
        <SearchFilter.SearchInput placeholder={t('COMMON.SEARCH_UNIT')} value={typed} onChangeText={setTyped} />
        <SearchFilter.FiltersButton
          text={t(hasRadius ? 'MEDICAL_GUIDE.DISTANCE_FILTER' : 'COMMON.FILTER')}
          badge={hasRadius ? undefined : count}
          badgeText={hasRadius ? `${distance}km` : undefined}
          onPress={() => filters.current?.open()}
        />
      </SearchFilter.Actions>
      <SearchFilter.CurrentLocation
        label={place.isByManual ? t('COMMON.SELECTED_LOCATION') : undefined}
        address={`${capitalizeFirstLetters(place.city)}/${place.uf}`}
        onPress={changePlace}
      />
    </SearchFilter.Container>
  );
  return (
    <GuideFrame
      stage={3}
      subtitle={t(guide.texts.results)}
      onBack={newSearch}
      disableScrollView
      scrollFab={shown.length > 0}
      scrollFabSectionList={shown.length > 0 && showScrollFab}
      customHandleScrollToTop={() =>
        list.current?.scrollToLocation({ sectionIndex: 0, itemIndex: 0, viewOffset: 1000, animated: true })
      }
      footer={
        sections && guide.name === 'dental' ? (
          <Button mode="contained" onPress={newSearch}>
            {t('COMMON.NEW_SEARCH')}
          </Button>
        ) : null
      }
    >
      {!sections ? (
        <PageLoading />
      ) : (
        <>
          {!isPanelScrolling && panel}
          <LongSectionList
            // what was searched for begins at its top; a field within the list keeps its focus
            key={isPanelScrolling ? undefined : text}
            ref={list}
            sections={shown}
            keyExtractor={({ codigo }, at) => `${codigo}-${at}`}
            renderItem={renderUnit}
            renderSectionHeader={({ section }) => <SectionHeading {...section} notice={noticeOf(section, search)} />}
            renderSectionFooter={({ section }) =>
              section.kind !== 'remote' && section !== shown.at(-1) ? <CrvDivider spacingBottom={16} /> : null
            }
            initialNumToRender={6}
            maxToRenderPerBatch={6}
            onScroll={handleScroll}
            scrollEventThrottle={16}
            contentContainerStyle={[styles.list, { paddingBottom: 70 + bottom }]}
            ListHeaderComponent={
              <>
                {isPanelScrolling && <View style={styles.panel}>{panel}</View>}
                <ProcedureNotice search={search} isShown={shown.some(({ kind }) => kind !== 'remote')} />
              </>
            }
            ListEmptyComponent={<EmptyResultRirudIvir />}
          />
        </>
      )}
      <ProviderDetailsDrawer modalRef={details} opened={opened} showLegend={presses.showLegend} />
      <PhonesDrawer modalizeRef={phonesDrawer} phones={phones} />
      <RNModal visible={hasLegend} hideModal={() => setHasLegend(false)} />
      {hasRadius ? (
        <RadiusDrawer
          modalRef={filters}
          title={t('MEDICAL_GUIDE.DISTANCE_SHEET_TITLE')}
          label={t('MEDICAL_GUIDE.MAX_DISTANCE')}
          points={DISTANCES}
          applied={{ distance }}
          origin={{ isPhone: !place.isByManual, city: place.city }}
          onApply={(next, isCleared) => {
            if (isCleared) void RegisterEvent('click_limpar_range');
            changeDistance(next.distance);
          }}
        />
      ) : (
        <FilterDrawer modalizeRef={filters} search={search} initial={initial} onApply={setFilter} />
      )}
    </GuideFrame>
  );
}

type ShownSection = Section & { title: string };

/** How the units of a section are booked. Nobody makes an appointment for an emergency. */
function noticeOf({ kind, data }: Section, { place, service }: Search): TextKey | undefined {
  if (place.isBySchedule || service === SERVICE_TYPE_ENUM.PRONTO_SOCORRO) return undefined;
  if (kind === 'accredited') return 'MEDICAL_GUIDE.SECTIONS.ACCREDITED_NOTICE';
  const isBookable = kind === 'own' && data.some((unit) => bookingKindOf(unit, kind));
  return isBookable ? 'MEDICAL_GUIDE.SECTIONS.OWN_NOTICE' : undefined;
}

/** The title of a list. If there is only one, it says what was searched for. */
function titleOf(kind: SectionKind, { service = '', specialty }: Search, { serviceTile }: GuideDefinition): string {
  if (kind === 'own') return OwnNetworkTitle;
  if (kind !== 'all')
    return t(kind === 'remote' ? 'MEDICAL_GUIDE.SECTIONS.REMOTE' : 'MEDICAL_GUIDE.SECTIONS.ACCREDITED');
  const label = serviceTile(service).label ?? ConvertTitleCase(service);
  return specialty ? `${label} ${t('COMMON.IN')} ${ConvertTitleCase(specialty.name)}` : label;
}

function SectionHeading({ title, notice }: { title: string; notice?: TextKey }) {
  return (
    <View style={styles.heading}>
      <Text role="heading" aria-level={3} size={16} weight={600} color="GRAY_DARK">
        {title}
      </Text>
      {notice && <Alert type="info" textSize={14} removeMarginTop text={t(notice)} />}
    </View>
  );
}

/** For members who couldn't book a procedure and were led here: says which procedure these units offer. */
function ProcedureNotice({ search: { place, procedure }, isShown }: { search: Search; isShown: boolean }) {
  if (!place.isBySchedule || !procedure || !isShown) return null;
  return (
    <View style={styles.unit}>
      <Alert
        type="info"
        text={
          <Trans
            i18nKey="MEDICAL_GUIDE.PROCEDURE_SELECTED"
            values={{ procedure: procedure.nM_PROCEDIMENTO }}
            components={{ 1: <Text weight={600} /> }}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingTop: 16 },
  panel: { marginTop: -16, marginHorizontal: -16, marginBottom: 16 },
  heading: { gap: 8, paddingBottom: 16 },
  unit: { paddingBottom: 16 },
});
