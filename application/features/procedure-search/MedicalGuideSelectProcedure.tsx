import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useDebouncedSearch } from '@/core/query';
import { t } from '@/core/translations';
import {
  Button,
  CardListItem,
  CustomHeader,
  Feedback,
  FeedbackRequestError,
  Layout,
  LongList,
  NextPage,
  PageLoading,
  SearchFilter,
} from '@/design-system';

import { useProcedures, type Procedure } from './procedures';

const SHORTEST = 2;

interface Props {
  /** Called once the screen has gone back. */
  setSelectedProcedure: (procedure: Procedure) => void;
  initialSearchValue?: string;
}

export function MedicalGuideSelectProcedure({ setSelectedProcedure, initialSearchValue }: Props) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { search, setSearch, debouncedSearch } = useDebouncedSearch(500, initialSearchValue);
  const isLongEnough = debouncedSearch.length >= SHORTEST;
  const procedures = useProcedures(debouncedSearch, isLongEnough);
  const { items, isError, isLoading, loadMore, retry } = procedures;

  const choose = (procedure: Procedure) => {
    // The screen is already closing: this is the second half of a double tap.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    setSelectedProcedure(procedure);
  };
  const invitation = (
    <SearchProcedureFeedback
      title={t('MEDICAL_GUIDE.SELECT_PROCEDURE.FEEDBACK_TO_SEARCH_TITLE')}
      subtitle={t('MEDICAL_GUIDE.SELECT_PROCEDURE.FEEDBACK_TO_SEARCH_SUBTITLE')}
    />
  );
  const nothing = (
    <SearchProcedureFeedback
      title={t('MEDICAL_GUIDE.SELECT_PROCEDURE.EMPTY_STATE_ON_SEARCH_TITLE')}
      subtitle={t('MEDICAL_GUIDE.SELECT_PROCEDURE.EMPTY_STATE_ON_SEARCH_SUBTITLE')}
    >
      <Button mode="contained" onPress={() => setSearch('')}>
        {t('COMMON.CLEAR_SEARCH')}
      </Button>
    </SearchProcedureFeedback>
  );

  return (
    <Layout
      disableScrollView
      backgroundColor="GRAY_20"
      header={
        <>
          <CustomHeader
            title={t('MEDICAL_GUIDE.SELECT_PROCEDURE.TITLE')}
            leftButtonAction={() => navigation.goBack()}
          />
          <SearchFilter.Container>
            <SearchFilter.SearchInput
              autoFocus
              placeholder={t('MEDICAL_GUIDE.SELECT_PROCEDURE.SEARCH_PROCEDURE_PLACEHOLDER')}
              value={search}
              onChangeText={setSearch}
            />
          </SearchFilter.Container>
        </>
      }
    >
      {!isLongEnough ? (
        invitation
      ) : isLoading ? (
        <PageLoading />
      ) : isError && items.length === 0 ? (
        <FeedbackRequestError
          title={t('MEDICAL_GUIDE.SELECT_PROCEDURE.IT_WASNT_POSSIBLE_TO_LIST_PROCEDURES')}
          subtitle={t('COMMON.PLEASE_TRY_AGAIN_FEW_MOMENTS')}
          onRetry={retry}
        />
      ) : (
        <LongList
          data={items}
          keyExtractor={({ cD_PROCEDIMENTO }, at) => `${cD_PROCEDIMENTO}-${at}`}
          renderItem={({ item }) => <CardListItem text={item.nM_PROCEDIMENTO} onPress={() => choose(item)} />}
          contentContainerStyle={[styles.list, { paddingBottom: 16 + bottom }]}
          onEndReachedThreshold={0.5}
          onEndReached={isError ? undefined : loadMore}
          ListEmptyComponent={nothing}
          ListFooterComponent={<NextPage {...procedures} />}
        />
      )}
    </Layout>
  );
}

function SearchProcedureFeedback({ children, ...texts }: { title: string; subtitle: string; children?: ReactNode }) {
  return (
    <Feedback icon="search-default" {...texts}>
      {children && <View style={styles.action}>{children}</View>}
    </Feedback>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, padding: 16 },
  action: { alignSelf: 'stretch', padding: 16 },
});
