import { memo, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useDebouncedSearch } from '@/core/query';
import { t } from '@/core/translations';
import { capitalizeOnlyFirstLetter, writeAmount } from '@/core/utils';
import {
  Button,
  ButtonBox,
  createStyles,
  CustomHeader,
  EmptyState,
  Feedback,
  InfiniteListLoading,
  Layout,
  LongSectionList,
  PageLoading,
  SearchFilter,
  SpacerVertical,
  Text,
  type BottomDrawerHandle,
} from '@/design-system';
import { goBack } from '@/navigation/moves';

import { sectionsOf, useCoPayments, type CoPaymentRow } from './coPayments';

const ALL = '';

/** What the member pays of each dental procedure. */
export function FranchiseTable() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const drawer = useRef<BottomDrawerHandle>(null);
  const { search, setSearch, debouncedSearch } = useDebouncedSearch();
  const [group, setGroup] = useState(ALL);
  const [touched, setTouched] = useState(ALL);
  const { items, first, isLoading, isError, isLoadingMore, loadMore, retry } = useCoPayments(debouncedSearch, group);
  const sections = useMemo(() => sectionsOf(items), [items]);

  // The groups stay while another list of procedures loads.
  const [groups, setGroups] = useState(first?.groups);
  if (first?.groups.length && first.groups !== groups) setGroups(first.groups);
  const options = [
    { value: ALL, label: t('COMMON.ALL') },
    ...(groups ?? []).map(({ cdGrupo, dsGrupo }) => ({ value: cdGrupo, label: capitalizeOnlyFirstLetter(dsGrupo) })),
  ];
  const clearGroup = () => {
    setTouched(ALL);
    setGroup(ALL);
  };
  return (
    <Layout
      disableScrollView
      backgroundColor="GRAY_20"
      header={
        <>
          <CustomHeader title={t('FRANCHISE_TABLE.HEADER')} leftButtonAction={goBack} />
          <SearchFilter.Container>
            <SearchFilter.Actions gap={8}>
              <SearchFilter.SearchInput
                placeholder={t('FRANCHISE_TABLE.INPUT.SEARCH.PLACEHOLDER')}
                value={search}
                onChangeText={setSearch}
              />
              <SearchFilter.FiltersButton badge={group ? 1 : undefined} onPress={() => drawer.current?.open()} />
            </SearchFilter.Actions>
          </SearchFilter.Container>
        </>
      }
    >
      {isLoading ? (
        <PageLoading />
      ) : (
        <LongSectionList
          sections={sections}
          keyExtractor={({ cdProcedimento, page }, at) => `${cdProcedimento}-${page}-${at}`}
          renderItem={({ item, index, section }) => (
            <ProcedureRow procedure={item} isFirst={index === 0} isLast={index === section.data.length - 1} />
          )}
          renderSectionHeader={({ section }) =>
            section.title ? (
              <Text role="heading" aria-level={2} size={16} weight={600} color="GRAY_DARK" style={styles.heading}>
                {capitalizeOnlyFirstLetter(section.title)}
              </Text>
            ) : (
              <SpacerVertical size={16} />
            )
          }
          onEndReachedThreshold={0.5}
          onEndReached={isError ? undefined : loadMore}
          contentContainerStyle={[styles.list, { paddingBottom: 16 + bottom }]}
          ListHeaderComponent={isError ? <Failed onRetry={retry} /> : null}
          ListEmptyComponent={isError ? null : <Nothing onClear={() => setSearch('')} />}
          ListFooterComponent={isLoadingMore ? <InfiniteListLoading /> : null}
        />
      )}
      <SearchFilter.ChoiceDrawer
        modalizeRef={drawer}
        label={t('FRANCHISE_TABLE.DRAWER.TITLE')}
        options={options}
        touched={touched}
        touch={(value) => setTouched(value === touched ? ALL : value)}
        apply={() => setGroup(touched)}
        reset={clearGroup}
        onClose={clearGroup}
      />
    </Layout>
  );
}

function Failed({ onRetry }: { onRetry: () => void }) {
  return (
    <Feedback
      iconType="info-filled"
      title={t('FRANCHISE_TABLE.ERROR_STATE.TITLE')}
      subtitle={t('FRANCHISE_TABLE.ERROR_STATE.DESCRIPTION')}
    >
      <ButtonBox>
        <Button mode="outlined" icon="reload" onPress={onRetry}>
          {t('FRANCHISE_TABLE.ERROR_STATE.TRY_AGAIN')}
        </Button>
      </ButtonBox>
    </Feedback>
  );
}

const Nothing = ({ onClear }: { onClear: () => void }) => (
  <>
    <SpacerVertical size={16} />
    <EmptyState
      title={t('FRANCHISE_TABLE.EMPTY_STATE.TITLE')}
      description={t('FRANCHISE_TABLE.EMPTY_STATE.DESCRIPTION')}
      secondaryTitleButton={t('FRANCHISE_TABLE.EMPTY_STATE.ACTION')}
      secondaryActionButton={onClear}
    />
  </>
);

interface RowProps {
  procedure: CoPaymentRow;
  isFirst: boolean;
  isLast: boolean;
}

const ProcedureRow = memo(function ProcedureRow({ procedure, isFirst, isLast }: RowProps) {
  const styles = useStyles();
  const { nmProcedimento, cdProcedimento, valorProcedimento } = procedure;
  return (
    <View style={[styles.row, isFirst && styles.first, isLast && styles.last]}>
      <Text size={16} color="GRAY_DARK">
        {capitalizeOnlyFirstLetter(nmProcedimento)}
      </Text>
      <View style={styles.facts}>
        <Text color="GRAY_TEXT">{t('FRANCHISE_TABLE.CODE', { code: cdProcedimento })}</Text>
        {valorProcedimento !== undefined && (
          <View style={styles.price}>
            <Text bold color="PRIMARY">
              {writeAmount(valorProcedimento * 100)}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
});

const useStyles = createStyles((colors) => ({
  list: { paddingHorizontal: 16 },
  heading: { paddingTop: 16, paddingBottom: 8 },
  row: { gap: 4, padding: 16, borderBottomWidth: 1, borderColor: colors.DIVIDER, backgroundColor: colors.WHITE },
  first: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  last: { borderBottomWidth: 0, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  price: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 4, backgroundColor: colors.PRIMARY_SHADE_12P },
}));
