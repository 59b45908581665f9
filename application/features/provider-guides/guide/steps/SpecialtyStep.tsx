import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { ConvertTitleCase, getSpecialityBySearch, normalizeString } from '@/core/utils';
import {
  AlphabeticalList,
  Button,
  CustomHeader,
  Layout,
  SearchFilter,
  Text,
  type BottomDrawerHandle,
} from '@/design-system';
import { ChatRoomFlow } from '@/features/online-chat';

import { GuideAnswer } from '../components/GuideAnswer';
import { NotFoundDrawer } from '../components/NotFoundDrawer';
import { useGuideChat } from '../components/useGuideChat';
import type { Specialty } from '../records';
import { useGuide, useGuideOperations } from '../store';
import { useGuideQuery } from '../useGuideQuery';
import { useGuideSteps } from '../useGuideSteps';

const holding = (list: readonly Specialty[], text: string) => {
  const wanted = normalizeString(text);
  return list.filter(({ name }) => normalizeString(name).includes(wanted));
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

  const choose = (specialty: Specialty) => {
    setSpecialty(specialty);
    back();
  };
  const hasLetters = guide.specialtiesHaveLetters && !typed && initials.length > 1;
  return (
    <Layout
      disableScrollView
      backgroundColor="GRAY_20"
      header={
        <>
          <CustomHeader title={t('COMMON.SELECT_SPECIALTY')} leftButtonAction={back} />
          <SearchFilter.Container>
            <SearchFilter.SearchInput
              placeholder={t('COMMON.SEARCH_FOR_SPECIALTY')}
              value={typed}
              onChangeText={(text) => {
                setLetter(undefined);
                setTyped(text);
              }}
            />
            {hasLetters && (
              <SearchFilter.AlphabeticalFilter
                letters={initials}
                activeLetterIndex={letter ? initials.indexOf(letter) : undefined}
                onLetterPress={(pressed) => setLetter(pressed.letter === letter ? undefined : pressed.letter)}
              />
            )}
          </SearchFilter.Container>
        </>
      }
    >
      <GuideAnswer query={query}>
        {() => (
          <AlphabeticalList
            dataList={shown}
            comparisonKey="name"
            onPressItem={choose}
            contentContainerStyle={styles.list}
            footer={shown.length > 0 ? <MissingSpecialty /> : <NothingFound />}
          />
        )}
      </GuideAnswer>
    </Layout>
  );
}

function NothingFound() {
  const openChat = useGuideChat();
  return (
    <View style={styles.nothing}>
      <Text role="heading" size={20} weight={600} color="GRAY_DARK" aria-live="polite">
        {t('COMMON.RESULTS_NOT_FOUND')}
      </Text>
      <Text size={16} color="GRAY_TEXT">
        {t('COMMON.SPECIALTY_NOT_FOUND_START_CHAT_ONLINE')}
      </Text>
      <Button mode="outlined" onPress={() => openChat(ChatRoomFlow.SAC)}>
        {t('COMMON.START_CHAT_ONLINE')}
      </Button>
    </View>
  );
}

function MissingSpecialty() {
  const { specialtyRoom } = useGuide();
  const openChat = useGuideChat();
  const drawer = useRef<BottomDrawerHandle>(null);
  return (
    <>
      <Button mode="outlined" onPress={() => drawer.current?.open()} style={styles.missing}>
        {t('COMMON.DESIRED_SPECIALTY_NOT_FOUND')}
      </Button>
      <NotFoundDrawer
        modalizeRef={drawer}
        title={t('COMMON.SPECIALTY_NOT_FOUND')}
        description={t('COMMON.DESIRED_SPECIALTY_NOT_FOUND_IN_LIST_START_CHAT_ONLINE')}
        primaryButton={{ title: t('COMMON.START_CHAT_ONLINE'), onPress: () => openChat(specialtyRoom) }}
      />
    </>
  );
}

/** A specialty as members read it. */
export const specialtyText = (specialty?: Specialty) => ConvertTitleCase(specialty?.name);

const styles = StyleSheet.create({
  list: { padding: 16 },
  nothing: { gap: 16 },
  missing: { marginTop: 16 },
});
