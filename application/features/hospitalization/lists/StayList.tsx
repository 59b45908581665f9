import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t, type TextKey } from '@/core/translations';
import { Layout, LongList, NextPage, SearchFilter, useLargeLetters } from '@/design-system';

import {
  DefaultEmptyState,
  DefaultSearchEmptyState,
  FailedToFetchFeedback,
  SkeletonLoading,
  type EmptyStay,
} from '../components/StayStates';

export interface StayListProps<Item> {
  /** Stands above, whatever the list shows. */
  header?: ReactElement;
  /** Above the cards, while there is something to search or to filter. */
  tools?: ReactElement | null;
  /** These scroll with the cards, and go while the list loads. */
  areToolsScrolling?: boolean;
  items: readonly Item[];
  renderCard: (item: Item) => ReactElement;
  isLoading: boolean;
  isError: boolean;
  failure?: TextKey;
  retry: () => void;
  isLoadingMore?: boolean;
  loadMore?: () => void;
  empty: EmptyStay;
  /** Given while a search or a filter leaves things out: takes both back. */
  onClearFilters?: () => void;
  /** The list is about to change. */
  isSettling?: boolean;
  children?: ReactNode;
}

/** The frame of all lists of the stay. */
export function StayList<Item>({
  header,
  tools = null,
  areToolsScrolling = false,
  items,
  renderCard,
  isLoading,
  isError: hasFailed,
  failure,
  retry,
  isLoadingMore,
  loadMore,
  empty,
  onClearFilters,
  isSettling = false,
  children,
}: StayListProps<Item>) {
  const { bottom } = useSafeAreaInsets();
  const isError = hasFailed && items.length === 0;
  // Letters that large leave no room for a header that stays.
  const isHeaderScrolling = (useLargeLetters() && !isLoading && !isError) || areToolsScrolling;
  const top = (
    <>
      {header}
      {!isError && tools}
    </>
  );
  const whenEmpty = onClearFilters ? (
    <DefaultSearchEmptyState onClearFilters={onClearFilters} />
  ) : isSettling ? null : (
    <DefaultEmptyState {...empty} />
  );
  return (
    <Layout disableScrollView backgroundColor="GRAY_20" header={isHeaderScrolling ? null : top}>
      {isLoading && <SkeletonLoading />}
      {isError && !isLoading && (
        <View style={styles.failure}>
          <FailedToFetchFeedback title={failure} onRetry={retry} />
        </View>
      )}
      {!isLoading && !isError && (
        <LongList
          data={items}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <View style={styles.card}>{renderCard(item)}</View>}
          showsVerticalScrollIndicator={false}
          onEndReached={hasFailed ? undefined : loadMore}
          contentContainerStyle={{ paddingBottom: 16 + bottom }}
          ListHeaderComponent={isHeaderScrolling ? top : null}
          ListEmptyComponent={whenEmpty && <View style={styles.card}>{whenEmpty}</View>}
          ListFooterComponent={<NextPage isLoadingMore={isLoadingMore} isError={hasFailed} loadMore={loadMore} />}
        />
      )}
      {children}
    </Layout>
  );
}

interface StaySearchProps {
  placeholder: TextKey;
  value: string;
  onChange: (text: string) => void;
  children?: ReactNode;
}

export function StaySearch({ placeholder, value, onChange, children }: StaySearchProps) {
  return (
    <SearchFilter.Container>
      <SearchFilter.Content>
        <SearchFilter.SearchInput placeholder={t(placeholder)} value={value} onChangeText={onChange} />
      </SearchFilter.Content>
      {children}
    </SearchFilter.Container>
  );
}

const styles = StyleSheet.create({
  failure: { padding: 16 },
  card: { paddingHorizontal: 16, paddingTop: 16 },
});
