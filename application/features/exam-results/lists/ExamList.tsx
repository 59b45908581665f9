import { useRef, useState, type ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View, type FlatList } from 'react-native';

import { t, Trans, type TextKey } from '@/core/translations';
import {
  Button,
  ButtonBox,
  Calendar,
  Feedback,
  Layout,
  LongList,
  NextPage,
  Row,
  SearchFilter,
  Text,
  useLargeLetters,
  useShowFab,
  type BottomDrawerHandle,
} from '@/design-system';

import { ALL, type ExamFilter } from './useExamFilter';
import type { ExamRequest } from './examRequest';

export interface ExamListProps {
  /** Stands above everything else. */
  notice?: ReactElement;
  /** Lets the member choose a month. `chosen` is undefined while the list shows the last twelve. */
  month?: { label: string; chosen?: Date; onApply: (month: Date) => void; onClear: () => void };
  filter: ExamFilter & {
    title: string;
    label: string;
    /** Without options there is no filter. */
    options?: readonly { value: string; label: string }[];
  };
  countTexts: readonly [one: TextKey, many: TextKey];
  /** How many exams the list says that it has. Without it, it doesn't say. */
  count?: number;
  items: readonly ExamRequest[];
  isLoading: boolean;
  isError: boolean;
  retry: () => void;
  isLoadingMore?: boolean;
  loadMore?: () => void;
  renderCard: (request: ExamRequest) => ReactElement;
  /** The card while it is loading. */
  skeleton: ReactElement;
  empty: ReactElement | null;
  children?: ReactElement;
}

const LOW_WINDOW = 640;

/** The frame of all lists of exam requests: month, filter, loading, failure and empty list. */
export function ExamList(props: ExamListProps) {
  const { items, isLoading, retry, skeleton, renderCard, empty, children } = props;
  const isError = props.isError && items.length === 0;
  const listRef = useRef<FlatList>(null);
  const { showScrollFab, handleScroll } = useShowFab();
  // Small windows and large letters leave no room for a header that stays.
  const isWindowLow = useWindowDimensions().height < LOW_WINDOW;
  const isHeaderScrolling = useLargeLetters() || isWindowLow;
  const isReady = !isLoading && !isError;
  const header = isReady ? <ExamListHeader {...props} /> : null;
  return (
    <Layout
      disableScrollView
      backgroundColor="GRAY_20"
      scrollFab={isReady}
      scrollFabSectionList={isReady && showScrollFab}
      flatListRef={listRef}
    >
      {isError && !isLoading && <FailedToFetchExams onTryAgainPress={retry} />}
      {isLoading && (
        <View style={styles.list}>
          {skeleton}
          {skeleton}
        </View>
      )}
      {isReady && (
        <>
          {!isHeaderScrolling && header}
          <LongList
            ref={listRef}
            onScroll={handleScroll}
            data={items}
            keyExtractor={({ nuPedido }, index) => `${nuPedido}-${index}`}
            renderItem={({ item }) => <View style={styles.card}>{renderCard(item)}</View>}
            initialNumToRender={20}
            maxToRenderPerBatch={6}
            windowSize={20}
            bounces={false}
            showsVerticalScrollIndicator={false}
            onEndReachedThreshold={0.1}
            onEndReached={props.isError ? undefined : props.loadMore}
            contentContainerStyle={styles.content}
            ListHeaderComponent={isHeaderScrolling ? header : null}
            ListEmptyComponent={empty && <View style={styles.card}>{empty}</View>}
            ListFooterComponent={<NextPage {...props} />}
          />
          {children}
        </>
      )}
    </Layout>
  );
}

function ExamListHeader({ notice, month, filter, count, countTexts }: ExamListProps) {
  const drawer = useRef<BottomDrawerHandle>(null);
  const [isChoosingMonth, setIsChoosingMonth] = useState(false);
  const total = count !== undefined && (
    <Text size={16} color="GRAY_SECONDARY" aria-live="polite" wrap>
      <Trans
        i18nKey={countTexts[count > 1 ? 1 : 0]}
        values={{ count }}
        components={{ 1: <Text bold weight={600} /> }}
      />
    </Text>
  );
  if (!notice && !month && !total) return null;
  return (
    <SearchFilter.Container>
      {notice}
      <Row contentPosition="space-between" gap={8} style={styles.actions}>
        {month ? (
          <Button compact edge="left" icon="edit" onPress={() => setIsChoosingMonth(true)} style={styles.month}>
            {month.label}
          </Button>
        ) : (
          total
        )}
        {filter.options && (
          <SearchFilter.FiltersButton
            text={t('COMMON.FILTER')}
            badge={filter.applied === ALL ? undefined : 1}
            onPress={() => drawer.current?.open()}
          />
        )}
      </Row>
      {month && total}
      {month && isChoosingMonth && (
        <Calendar.MonthYearCalendarModal
          visible
          selectedDate={month.chosen}
          onDismiss={() => setIsChoosingMonth(false)}
          handleChangeMonth={month.onApply}
          onClear={() => {
            setIsChoosingMonth(false);
            month.onClear();
          }}
        />
      )}
      <SearchFilter.ChoiceDrawer modalizeRef={drawer} {...filter} />
    </SearchFilter.Container>
  );
}

export function FailedToFetchExams({ onTryAgainPress }: { onTryAgainPress: () => void }) {
  return (
    <Feedback
      icon="error-outline"
      iconType="errored"
      title={t('EXAM_RESULTS.UNABLE_TO_LOAD_TEST_RESULTS')}
      subtitle={t('EXAM_RESULTS.PLEASE_WAIT_A_FEW_MINUTES_AND_TRY_AGAIN')}
    >
      <ButtonBox>
        <Button mode="outlined" icon="reload" onPress={onTryAgainPress}>
          {t('COMMON.RELOAD')}
        </Button>
      </ButtonBox>
    </Feedback>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 16 },
  content: { paddingBottom: 88 },
  card: { paddingHorizontal: 16, paddingTop: 16 },
  actions: { flexWrap: 'wrap' },
  month: { flexShrink: 1 },
});
