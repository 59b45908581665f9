import { useCallback, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import {
  Alert,
  CustomCard,
  FeedbackRequestError,
  Layout,
  ListEmptyState,
  Skeleton,
  LongList,
  NextPage,
} from '@/design-system';
import { startRequest } from '@/features/authorizations';

import type { ReferralTab } from '../rules/tabs';
import type { ReferralRecord } from '../services/records';
import { useReferralList, type ReferralListState } from '../useReferralList';
import { ReferralControls } from './ReferralControls';

interface ReferralListProps {
  tab: ReferralTab;
  renderCard: (referral: ReferralRecord) => ReactElement;
  children?: ReactElement;
}

/** The frame of both lists of referrals. What narrows them stays in place while the cards load. */
export function ReferralList({ tab, renderCard, children }: ReferralListProps) {
  const list = useReferralList(tab.name);
  const { items, isLoading, isError, loadMore, retry, hasAnswered } = list;
  const renderItem = useCallback(({ item }: { item: ReferralRecord }) => renderCard(item), [renderCard]);
  return (
    <Layout disableScrollView backgroundColor="GRAY_20">
      <LongList
        data={isLoading ? [] : items}
        keyExtractor={({ protocolo }, index) => `${protocolo}-${index}`}
        renderItem={renderItem}
        ItemSeparatorComponent={Separator}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onEndReachedThreshold={0.1}
        onEndReached={isError ? undefined : loadMore}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          hasAnswered ? (
            <View style={styles.header}>
              <ReferralControls tab={tab} list={list} />
              <Alert type="info" removeMarginTop text={t('MY_REFERRALS.FOLLOW_AUTHORIZATIONS_AND_RESULTS')} />
            </View>
          ) : null
        }
        ListEmptyComponent={
          isLoading ? (
            <MyReferralsSkeletonLoading />
          ) : isError ? (
            <FailedToFetch onRetry={retry} />
          ) : (
            <NoReferrals {...list} />
          )
        }
        ListFooterComponent={items.length > 0 ? <NextPage {...list} /> : null}
      />
      {children}
    </Layout>
  );
}

const widths = ['65%', '45%', '65%', '45%'] as const;

/** Cards that are on their way. */
const MyReferralsSkeletonLoading = () => (
  <View aria-label={t('COMMON.LOADING')} aria-busy style={styles.placeholder}>
    {[0, 1, 2].map((card) => (
      <CustomCard key={card} restrictAllAreaClick style={styles.placeholder}>
        <Skeleton rounded infinite width="100%" height={26} />
        {widths.map((width, place) => (
          <View key={place} style={styles.lines}>
            <Skeleton rounded infinite width="45%" height={18} />
            <Skeleton rounded infinite width={width} height={18} />
          </View>
        ))}
      </CustomCard>
    ))}
  </View>
);

const Separator = () => <View style={styles.separator} />;

export const FailedToFetch = ({ onRetry }: { onRetry: () => void }) => (
  <FeedbackRequestError
    noMarginTop
    title={t('MY_REFERRALS.FEEDBACK_REQUEST_ERROR.TITLE')}
    subtitle={t('MY_REFERRALS.FEEDBACK_REQUEST_ERROR.SUBTITLE')}
    onRetry={onRetry}
  />
);

function NoReferrals({ isSearching, hasFilter, setSearch, clearFilters }: ReferralListState) {
  const { Container, Content, Title, Text, Actions, ContainedButton, OutlinedButton, Image } = ListEmptyState;
  return (
    <Container>
      <Content>
        <Title>{t('MY_REFERRALS.EMPTY_STATE.TITLE')}</Title>
        <Text>{t('MY_REFERRALS.EMPTY_STATE.DESCRIPTION')}</Text>
      </Content>
      <Actions>
        <ContainedButton onPress={() => void startRequest('referrals')}>
          {t('MY_REFERRALS.EMPTY_STATE.REQUEST_AUTHORIZATION_BUTTON')}
        </ContainedButton>
        {isSearching ? (
          <OutlinedButton onPress={() => setSearch('')}>
            {t('MY_REFERRALS.EMPTY_STATE.CLEAN_SEARCH_BUTTON')}
          </OutlinedButton>
        ) : hasFilter ? (
          <OutlinedButton onPress={clearFilters}>{t('COMMON.CLEAR_FILTER')}</OutlinedButton>
        ) : null}
      </Actions>
      <Image />
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, paddingBottom: 32 },
  header: { gap: 12, paddingBottom: 16 },
  placeholder: { gap: 16 },
  lines: { gap: 8 },
  separator: { height: 16 },
});
