import { useRef, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import { t } from '@/core/translations';
import { formatLength } from '@/core/utils';
import {
  Button,
  CustomHeader,
  EmptyState,
  FeedbackRequestError,
  Layout,
  Loading,
  LongList,
  NextPage,
  Text,
  useShowFab,
} from '@/design-system';

import { consultationFlow, type Consultation } from './consultation';
import { useResults } from './useResults';

interface Props<Item> {
  of: Consultation<Item>;
  renderCard: (item: Item) => ReactElement;
  /** What the cards open. */
  children?: ReactNode;
}

/** What a search has found. */
export function ResultScreen<Item>({ of: consultation, renderCard, children }: Props<Item>) {
  const { title, onBack, onClose, empty } = consultation;
  const search = consultationFlow.useNeeded('search');
  const { items, total, isLoading, isError, isLoadingMore, loadMore, retry } = useResults(consultation, search);
  const list = useRef<FlatList>(null);
  const { showScrollFab, handleScroll } = useShowFab();
  const hasList = !isLoading && items.length > 0;
  const isEmpty = !isLoading && !isError && items.length === 0;

  const content = () => {
    if (isLoading) return <Loading text={t('COMMON.LOADING')} />;
    if (!hasList) {
      return isError ? (
        <FeedbackRequestError onRetry={retry} />
      ) : (
        <EmptyState title={t(empty.title)} description={t(empty.text)} />
      );
    }
    return (
      <LongList
        ref={list}
        data={items}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => renderCard(item)}
        initialNumToRender={20}
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onEndReachedThreshold={1}
        // After a failure only the member asks again.
        onEndReached={isError ? undefined : loadMore}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <Text size={16} color="GRAY_DARK" aria-live="polite">
            <Text size={16} bold color="GRAY_DARK">
              {formatLength(total)}
            </Text>{' '}
            {t(consultation.count[total > 1 ? 1 : 0])}
          </Text>
        }
        ListFooterComponent={<NextPage isLoadingMore={isLoadingMore} isError={isError} loadMore={loadMore} />}
      />
    );
  };
  return (
    <Layout
      disableScrollView={hasList}
      backgroundColor="GRAY_20"
      scrollFab={hasList}
      scrollFabSectionList={hasList && showScrollFab}
      flatListRef={list}
      header={<CustomHeader title={t(title)} leftButtonAction={onBack} rightButtonAction={onClose} />}
      footer={
        isEmpty ? (
          <Button mode="outlined" onPress={onBack}>
            {t('COMMON.GO_BACK')}
          </Button>
        ) : undefined
      }
    >
      {hasList || isLoading ? content() : <View style={styles.state}>{content()}</View>}
      {children}
    </Layout>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 16, paddingBottom: 88 },
  state: { padding: 16 },
});
