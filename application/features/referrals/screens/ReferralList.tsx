import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import {
  Alert,
  FeedbackRequestError,
  InfiniteListLoading,
  Layout,
  ListEmptyState,
  Loading,
  LongList,
} from '@/design-system';

import type { useGetOnGoingReferralsInfiniteQuery } from '../services/queries';
import type { ReferralRecord } from '../services/records';

interface ReferralListProps {
  referrals: ReturnType<typeof useGetOnGoingReferralsInfiniteQuery>;
  renderCard: (referral: ReferralRecord) => ReactElement;
  children?: ReactElement;
}

/** The frame of both lists of referrals. What stands above the cards stays while they load. */
export function ReferralList({ referrals, renderCard, children }: ReferralListProps) {
  const { items, isLoading, isError, isLoadingMore, loadMore, retry } = referrals;
  return (
    <Layout disableScrollView backgroundColor="GRAY_20">
      <LongList
        data={isLoading || isError ? [] : items}
        keyExtractor={({ protocolo }, index) => `${protocolo}-${index}`}
        renderItem={({ item }) => renderCard(item)}
        ItemSeparatorComponent={Separator}
        bounces={false}
        showsVerticalScrollIndicator={false}
        onEndReachedThreshold={0.1}
        onEndReached={loadMore}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <Alert type="info" removeMarginTop text={t('MY_REFERRALS.FOLLOW_AUTHORIZATIONS_AND_RESULTS')} />
        }
        ListHeaderComponentStyle={styles.header}
        ListEmptyComponent={
          isLoading ? (
            <Loading text={t('COMMON.LOADING')} />
          ) : isError ? (
            <FailedToFetch onRetry={retry} />
          ) : (
            <NoReferrals />
          )
        }
        ListFooterComponent={isLoadingMore ? <InfiniteListLoading /> : null}
      />
      {children}
    </Layout>
  );
}

const Separator = () => <View style={styles.separator} />;

export const FailedToFetch = ({ onRetry }: { onRetry: () => void }) => (
  <FeedbackRequestError
    noMarginTop
    title={t('MY_REFERRALS.FEEDBACK_REQUEST_ERROR.TITLE')}
    subtitle={t('MY_REFERRALS.FEEDBACK_REQUEST_ERROR.SUBTITLE')}
    onRetry={onRetry}
  />
);

const NoReferrals = () => (
  <ListEmptyState.Container>
    <ListEmptyState.Content>
      <ListEmptyState.Title>{t('MY_REFERRALS.EMPTY_STATE.TITLE')}</ListEmptyState.Title>
      <ListEmptyState.Text>{t('MY_REFERRALS.EMPTY_STATE.DESCRIPTION')}</ListEmptyState.Text>
    </ListEmptyState.Content>
    <ListEmptyState.Image />
  </ListEmptyState.Container>
);

const styles = StyleSheet.create({
  content: { padding: 16, paddingBottom: 32 },
  header: { paddingBottom: 16 },
  separator: { height: 16 },
});
