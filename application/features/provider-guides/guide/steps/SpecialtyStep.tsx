import { useMemo, useRef, useState } from 'react';
import { StyleSheet, type FlatList } from 'react-native';

import { t } from '@/core/translations';
import { getSpecialityBySearch, normalizeString, searchFor } from '@/core/utils';
import {
  AlphabeticalList,
  CustomHeader,
  HeaderContainer,
  Layout,
  Loaded,
  SearchBar,
  SearchFilter,
  useFoundCount,
  useShowFab,
} from '@/design-system';

import { MissingHelp, NothingFound } from '../components/Missing';
import type { Specialty } from '../records';
import { useGuide, useGuideOperations } from '../store';
import { useGuideQuery } from '../useGuideQuery';
import { useGuideSteps } from '../useGuideSteps';

const holding = (list: readonly Specialty[], text: string) => {
  const fits = searchFor(text);
  return list.filter(({ name }) => fits(normalizeString(name)));
};

/** Members type what they feel: the words that stand for a specialty find it too, and come first. */
function search(list: readonly Specialty[], typed: string, hasSynonyms: boolean) {
  const found = holding(list, typed);
  if (!hasSynonyms || !typed) return found;
  return [...new Set([...holding(list, getSpecialityBySearch(normalizeString(typed))), ...found])];
}

export function SpecialtyStep() {
  const guide = useGuide();
  const { back } = useGuideSteps();
  const { setSpecialty, search: currentSearch } = useGuideOperations();
  const [asked] = useState(currentSearch);
  const query = useGuideQuery('specialties', [asked], (_, registration) =>
    asked ? guide.getSpecialties(asked, registration) : Promise.resolve([]),
  );
  const [typed, setTyped] = useState('');
  const [letter, setLetter] = useState<string>();

  const initials = useMemo(
    () => [...new Set(query.data?.map(({ name }) => normalizeString(name).charAt(0)))].sort(),
    [query.data],
  );
  const shown = useMemo(() => {
    const found = search(query.data ?? [], typed, guide.specialtiesHaveLetters);
    return letter ? found.filter(({ name }) => normalizeString(name).startsWith(letter)) : found;
  }, [query.data, typed, letter, guide]);
  useFoundCount(shown.length, typed);

  const choose = (specialty: Specialty) => {
    setSpecialty(specialty);
    back();
  };
  const isDental = guide.name === 'dental';
  const list = useRef<FlatList>(null);
  const { showScrollFab, handleScroll } = useShowFab();
  const field = {
    placeholder: t('COMMON.SEARCH_FOR_SPECIALTY'),
    value: typed,
    onChangeText: (text: string) => {
      setLetter(undefined);
      setTyped(text);
    },
  };
  const hasLetters = guide.specialtiesHaveLetters && !typed && initials.length > 1;
  return (
    <Layout
      disableScrollView
      scrollFab={isDental}
      scrollFabSectionList={isDental && showScrollFab}
      flatListRef={list}
      backgroundColor="GRAY_20"
      header={
        <>
          <CustomHeader
            title={t('COMMON.SELECT_SPECIALTY')}
            leftButtonAction={isDental ? undefined : back}
            rightButtonAction={isDental ? back : undefined}
          />
          {isDental ? (
            <HeaderContainer style={styles.band}>
              <SearchBar {...field} />
            </HeaderContainer>
          ) : (
            <SearchFilter.Container>
              <SearchFilter.SearchInput {...field} />
              {hasLetters && (
                <SearchFilter.AlphabeticalFilter
                  letters={initials}
                  activeLetterIndex={letter ? initials.indexOf(letter) : undefined}
                  onLetterPress={(pressed) => setLetter(pressed.letter === letter ? undefined : pressed.letter)}
                />
              )}
            </SearchFilter.Container>
          )}
        </>
      }
    >
      <Loaded query={query}>
        {() => (
          <AlphabeticalList
            // what was searched for begins at its top
            key={typed || letter}
            ref={list}
            onScroll={handleScroll}
            dataList={shown}
            comparisonKey="name"
            onPressItem={choose}
            contentContainerStyle={styles.list}
            footer={
              shown.length > 0 || !typed ? (
                <MissingHelp
                  question={t('COMMON.DESIRED_SPECIALTY_NOT_FOUND')}
                  title={t('COMMON.SPECIALTY_NOT_FOUND')}
                  description={t('COMMON.DESIRED_SPECIALTY_NOT_FOUND_IN_LIST_START_CHAT_ONLINE')}
                />
              ) : (
                <NothingFound>{t('COMMON.SPECIALTY_NOT_FOUND_START_CHAT_ONLINE')}</NothingFound>
              )
            }
          />
        )}
      </Loaded>
    </Layout>
  );
}

const styles = StyleSheet.create({
  band: { padding: 16, paddingTop: 0 },
  list: { padding: 16 },
});
