import { useRef, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t, Trans, type TextKey } from '@/core/translations';
import {
  Button,
  FeedbackRequestError,
  Layout,
  Link,
  ListEmptyState,
  Loading,
  LongList,
  NextPage,
  SearchFilter,
  Text,
  useLargeLetters,
  type BottomDrawerHandle,
} from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Navigators, SolicitationAuthorizationScreens } from '@/navigation/names';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import type { StatusFilter } from './useStatusFilter';

interface AuthorizationListProps<Item> {
  items: readonly Item[];
  total: number;
  isLoading: boolean;
  isError: boolean;
  retry: () => void;
  isLoadingMore?: boolean;
  loadMore?: () => void;
  filter: StatusFilter;
  failure: TextKey;
  /** Below the failure. */
  advice?: string;
  /** Stays above the cards. */
  heading?: TextKey;
  /** Scrolls with the list, above its first card. */
  notice?: ReactElement;
  keyOf: (item: Item) => string | number;
  renderCard: (item: Item) => ReactElement | null;
  /** Begins a new request; the dental list has none. */
  onNewRequest?: () => void;
  children?: ReactNode;
}

/** The frame of the three lists of authorizations. */
export function AuthorizationList<Item>(props: AuthorizationListProps<Item>) {
  const { items, total, isLoading, retry, filter, keyOf, renderCard } = props;
  const isError = props.isError && items.length === 0;
  const drawer = useRef<BottomDrawerHandle>(null);
  // Letters that large leave no room for a hint that stays.
  const isHintScrolling = useLargeLetters() && !isLoading && !isError;
  const footer = props.onNewRequest ? (
    <NewRequestFooter onPress={props.onNewRequest} hasHint={!isHintScrolling} />
  ) : null;
  if (isLoading || isError) {
    return (
      <Layout backgroundColor="GRAY_20" footer={footer}>
        {isLoading ? (
          <Loading text={t('COMMON.LOADING')} />
        ) : (
          <FeedbackRequestError
            title={t(props.failure)}
            subtitle={props.advice ?? `${t('COMMON.TRY_AGAIN')}.`}
            onRetry={retry}
          />
        )}
      </Layout>
    );
  }
  return (
    <Layout disableScrollView backgroundColor="GRAY_20" footer={footer}>
      {props.heading && items.length > 0 && (
        <Text role="heading" size={20} weight={600} color="GRAY_DARK" style={styles.heading}>
          {t(props.heading)}
        </Text>
      )}
      <LongList
        // Another filter begins at the top of the list.
        key={filter.applied}
        data={items}
        keyExtractor={(item, index) => `${keyOf(item)}-${index}`}
        renderItem={({ item }) => renderCard(item)}
        ItemSeparatorComponent={Separator}
        bounces={false}
        showsVerticalScrollIndicator={false}
        onEndReachedThreshold={0.1}
        onEndReached={props.isError ? undefined : props.loadMore}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <View style={styles.header}>
            {(items.length > 0 || filter.isOn) && (
              <SearchFilter.Content>
                <Text color="GRAY_66" aria-live="polite">
                  <Text bold color="GRAY_66">
                    {total}
                  </Text>{' '}
                  {t(total === 1 ? 'COMMON.FOUND_RESULT' : 'COMMON.FOUND_RESULTS')}
                </Text>
                <SearchFilter.FiltersButton
                  badge={filter.isOn ? 1 : undefined}
                  onPress={() => drawer.current?.open()}
                />
              </SearchFilter.Content>
            )}
            {props.notice}
            {isHintScrolling && props.onNewRequest && <RequestHint />}
          </View>
        }
        ListEmptyComponent={<EmptyAuthorizationsList hasFilter={filter.isOn} onClearFilterPress={filter.reset} />}
        ListFooterComponent={<NextPage {...props} loadMore={retry} />}
      />
      <SearchFilter.ChoiceDrawer
        modalizeRef={drawer}
        title={t('COMMON.FILTERS')}
        label={t('AUTHORIZATION_AND_SOLICITATIONS.AUTHORIZATION_TYPES')}
        options={filter.options}
        touched={filter.touched}
        touch={filter.touch}
        apply={filter.apply}
        reset={filter.reset}
      />
      {props.children}
    </Layout>
  );
}

function learnMore() {
  void RegisterEvent(events.LEARN_MORE);
  goTo(Navigators.SOLICITATION_AUTHORIZATION_NAVIGATOR, SolicitationAuthorizationScreens.EXCLUSIVE_INSTRUCTIONS);
}

function NewRequestFooter({ onPress, hasHint }: { onPress: () => void; hasHint: boolean }) {
  return (
    <View style={styles.footer}>
      <Button mode="contained" icon="add-default" onPress={onPress}>
        {t('AUTHORIZATION_AND_SOLICITATIONS.NEW_SOLICITATION')}
      </Button>
      {hasHint && <RequestHint />}
    </View>
  );
}

const RequestHint = () => (
  <View style={styles.hint}>
    <Text center color="GRAY_DARK">
      <Trans i18nKey="AUTHORIZATION_AND_SOLICITATIONS.EXCLUSIVE_ELECTIVE" components={{ 1: <Text bold /> }} />
    </Text>
    <Link size={14} color="PRIMARY" textDecoration="underline" onPress={learnMore}>
      {t('AUTHORIZATION_AND_SOLICITATIONS.KNOW_MORE')}
    </Link>
  </View>
);

const Separator = () => <View style={styles.separator} />;

function EmptyAuthorizationsList({
  hasFilter,
  onClearFilterPress,
}: {
  hasFilter: boolean;
  onClearFilterPress: () => void;
}) {
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Content>
        <ListEmptyState.Title>
          {t(hasFilter ? 'COMMON.RESULT_NOT_FOUND_FILTERS' : 'AUTHORIZATION_AND_SOLICITATIONS.EMPTY_HISTORY.TITLE')}
        </ListEmptyState.Title>
        <ListEmptyState.Text>
          {t(
            hasFilter
              ? 'AUTHORIZATION_AND_SOLICITATIONS.CLEAR_FILTERS_EMPTY_STATE_DESCRIPTION'
              : 'AUTHORIZATION_AND_SOLICITATIONS.EMPTY_HISTORY.DESCRIPTION',
          )}
        </ListEmptyState.Text>
      </ListEmptyState.Content>
      {hasFilter && (
        <Button mode="outlined" onPress={onClearFilterPress}>
          {t('COMMON.CLEAR_FILTERS')}
        </Button>
      )}
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 16, paddingTop: 16 },
  content: { padding: 16 },
  header: { gap: 16, paddingBottom: 16 },
  separator: { height: 16 },
  footer: { gap: 8 },
  hint: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 8 },
});
