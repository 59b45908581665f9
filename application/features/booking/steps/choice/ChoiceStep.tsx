import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import {
  AlphabeticalList,
  Loaded,
  PageLoading,
  SearchFilter,
  useFoundCount,
  type BottomDrawerHandle,
} from '@/design-system';
import { isExam, ScheduleTaggingEnum, type ScheduleSpecialty } from '@/features/booking-core';
import { ConnectedDoctorAlert, useDotare } from '@/features/family-doctor';

import { StepFrame } from '../../components/StepFrame';
import { useBooking, useBookingOperations, useSource, useSteps } from '../../flow';
import { ChoiceHalts } from './ChoiceHalts';
import {
  initialsOf,
  searchOptions,
  searchSuggested,
  suggestedOf,
  suggestedWithInitial,
  withInitial,
  type Option,
} from './choices';
import { DescriptionDrawer } from './drawers/DescriptionDrawer';
import { MissedOne, NothingFound, NothingHere } from './NotFound';
import { Suggestions } from './Suggestions';
import { prepareTriage } from './triageBefore';
import { useChoices } from './useChoices';
import { useChoose } from './useChoose';

/** Lets the member choose a specialty or exam. */
export function ChoiceStep() {
  const { schedulingType: kind, flow } = useBooking((booking) => booking);
  const { now, setSuggested, tap } = useBookingOperations();
  const source = useSource();
  const { query, options } = useChoices();
  const { shouldEnableDotareRules: hasDoctor } = useDotare();
  const choosing = useChoose();
  const [search, setSearch] = useState('');
  const [letter, setLetter] = useState<string>();

  const isMedical = kind === 'HEALTH' || kind === 'TELECONSULTATION';
  const suggested = useMemo(() => suggestedOf(options, kind, flow.rules), [options, kind, flow]);
  const initials = useMemo(() => initialsOf(options), [options]);
  const wanted = search.trim();
  const [shown, shownSuggested] = useMemo(() => {
    if (wanted) return [searchOptions(options, wanted, flow.rules), searchSuggested(suggested, wanted)];
    if (letter) return [withInitial(options, letter), suggestedWithInitial(suggested, letter)];
    return [options, suggested];
  }, [options, suggested, wanted, letter, flow]);
  useFoundCount(shown.length, wanted);

  useEffect(() => setSuggested(suggested.map(({ name }) => name)), [suggested, setSuggested]);
  useEffect(() => () => tap(undefined), [tap]);

  const hasTriage = flow.checks[kind].includes('triage');
  useEffect(() => {
    if (hasTriage) prepareTriage();
  }, [hasTriage]);
  const isSecondFlow = flow.checks[kind].includes('programme');
  const { isSuccess } = query;
  useEffect(() => {
    // In this step the back end expects a request for the latest appointment. Nobody waits for the answer or shows it.
    if (isSuccess && isSecondFlow) void source.getLastChoice(now());
  }, [isSuccess, isSecondFlow, source, now]);

  const { data: hasDescriptions } = useFeatureFlagQuery(FeatureNameEnum.SPECIALTY_DETAILS, isMedical);
  const description = useRef<BottomDrawerHandle>(null);
  const [described, setDescribed] = useState<ScheduleSpecialty>();
  const hasDescription = useCallback(
    ({ choice }: Option) => isMedical && hasDescriptions === true && !isExam(choice) && choice.flTemDefinicao === true,
    [isMedical, hasDescriptions],
  );
  const describe = useCallback(({ choice }: Option) => {
    if (isExam(choice)) return;
    setDescribed(choice);
    description.current?.open();
  }, []);
  const takeSuggested = ({ choice }: Option) => {
    if (flow.rules.isCountedInFull('choice')) void RegisterEvent(ScheduleTaggingEnum.MOST_SEARCHED_SPECIALTY);
    choosing.choose(choice);
  };

  // The way back leads to the choice of the place, and not to the lists of cities that are open between the two.
  const { next } = useSteps();
  const navigation = useNavigation();
  const isPlaceBelow = navigation.getState()?.routes.some(({ name }) => name === flow.routes.place) ?? false;
  const backToPlace = (kind === 'HEALTH' || kind === 'EXAM') && isPlaceBelow ? () => next('place') : undefined;

  const noun = t(kind === 'EXAM' ? 'COMMON.EXAM_LOWERCASE' : 'SCHEDULE.SPECIALTY');
  return (
    <StepFrame
      title={`${t('COMMON.SELECT')} ${noun}`}
      onBack={backToPlace}
      hasSummary
      disableScrollView
      styles={styles.area}
      band={
        (options.length > 0 || (kind === 'EXAM' && query.isSuccess)) && (
          <SearchFilter.Container>
            <SearchFilter.SearchInput
              placeholder={`${t('COMMON.SEARCH')} ${noun}`}
              value={search}
              onChangeText={(text) => {
                setSearch(text);
                setLetter(undefined);
              }}
            />
            {search === '' && (
              <SearchFilter.AlphabeticalFilter
                letters={initials}
                activeLetterIndex={letter === undefined ? undefined : initials.indexOf(letter)}
                onLetterPress={({ letter: pressed }) => setLetter(pressed === letter ? undefined : pressed)}
              />
            )}
          </SearchFilter.Container>
        )
      }
    >
      <Loaded query={query}>
        {() => (
          <View style={styles.area}>
            {/* Keeps its size while it can't be seen: a long list without any has no rows afterwards. */}
            <View aria-hidden={choosing.isChecking} style={[styles.area, choosing.isChecking && styles.unseen]}>
              <AlphabeticalList
                // The results of a search begin at the top of the list.
                key={wanted || letter}
                dataList={shown}
                comparisonKey="name"
                smallCard={!isMedical}
                onPressItem={({ choice }) => choosing.choose(choice)}
                showLearnMore={hasDescription}
                onPressLearnMore={describe}
                contentContainerStyle={styles.list}
                header={
                  <>
                    {hasDoctor && isMedical && isSecondFlow && <ConnectedDoctorAlert />}
                    <Suggestions
                      options={shownSuggested}
                      onPress={takeSuggested}
                      hasDescription={hasDescription}
                      onLearnMore={describe}
                    />
                  </>
                }
                footer={
                  <View style={styles.end}>
                    {options.length === 0 && kind !== 'EXAM' ? (
                      <NothingHere />
                    ) : shown.length === 0 ? (
                      <NothingFound search={search} />
                    ) : (
                      <MissedOne />
                    )}
                  </View>
                }
              />
            </View>
            {choosing.isChecking && (
              <View style={StyleSheet.absoluteFill}>
                <PageLoading />
              </View>
            )}
          </View>
        )}
      </Loaded>
      <DescriptionDrawer modalRef={description} specialty={described} />
      <ChoiceHalts choosing={choosing} />
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  unseen: { opacity: 0, pointerEvents: 'none' },
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  end: { paddingTop: 24 },
});
