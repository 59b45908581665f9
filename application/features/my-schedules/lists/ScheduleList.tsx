import { useCallback, useRef, type ReactElement } from 'react';
import { View, type FlatList } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import {
  Button,
  ButtonBox,
  createStyles,
  Feedback,
  Layout,
  LongList,
  PartlyFailed,
  Row,
  SearchFilter,
  Skeleton,
  Text,
  useShowFab,
  WarningAlert,
  type BottomDrawerHandle,
  type FeedbackProps,
  type LongListProps,
} from '@/design-system';
import type { ScheduleItem } from '@/features/schedules';

import { useKindFilter } from './useKindFilter';
import type { Schedules } from './useSchedules';

interface ScheduleListProps extends Schedules {
  /** Tells where a teleconsultation's documents are. */
  notice?: TextKey;
  empty: Pick<FeedbackProps, 'icon'> & { title: string; text: string };
  /** Stands over another try when the list did not load. */
  failure: TextKey;
  /** Offers no other try then, but says what `empty` says. */
  hasNoRetry?: boolean;
  /** Begins a booking; without it the member is not offered one. */
  onBook?: () => void;
  renderCard: (schedule: ScheduleItem) => ReactElement;
  onViewableItemsChanged?: LongListProps<ScheduleItem>['onViewableItemsChanged'];
  children?: ReactElement | null;
}

const fullyVisible = { itemVisiblePercentThreshold: 100 };

/** The frame of both lists of appointments: filter, states, and the way to a new one. */
export function ScheduleList(props: ScheduleListProps) {
  const { schedules, isLoading, isError, notice, onBook, renderCard } = props;
  const styles = useStyles();
  const list = useRef<FlatList>(null);
  const { showScrollFab, handleScroll } = useShowFab();
  const filter = useKindFilter(schedules);
  const hasList = !isLoading && !isError && schedules.length > 0;
  const renderItem = useCallback(({ item }: { item: ScheduleItem }) => renderCard(item), [renderCard]);
  const hint = notice && <WarningAlert noMarginTop description={t(notice)} />;

  const content = () => {
    if (isLoading) {
      return (
        <View style={styles.content}>
          <CardSkeleton />
          <CardSkeleton />
        </View>
      );
    }
    if (!hasList) {
      return (
        <View style={styles.content}>
          {!isError && hint}
          <NothingToList {...props} />
        </View>
      );
    }
    return (
      <LongList
        ref={list}
        data={filter.filtered}
        keyExtractor={({ tipoConsulta, nuConsulta }, index) => `${tipoConsulta}-${nuConsulta}-${index}`}
        renderItem={renderItem}
        ListHeaderComponent={
          <View style={styles.head}>
            {props.areSomeMissing && <PartlyFailed onRetry={props.reload} />}
            {hint}
            <CountAndFilter filter={filter} />
          </View>
        }
        contentContainerStyle={styles.content}
        onScroll={handleScroll}
        onViewableItemsChanged={props.onViewableItemsChanged}
        viewabilityConfig={fullyVisible}
      />
    );
  };
  return (
    <Layout
      disableScrollView
      backgroundColor="GRAY_20"
      scrollFab={schedules.length > 2}
      scrollFabSectionList={hasList && showScrollFab}
      flatListRef={list}
      footer={
        hasList && onBook ? (
          <Button mode="contained" onPress={onBook}>
            {t('COMMON.TO_SCHEDULE')}
          </Button>
        ) : undefined
      }
    >
      {content()}
      {props.children}
    </Layout>
  );
}

function CountAndFilter({ filter }: { filter: ReturnType<typeof useKindFilter> }) {
  const drawer = useRef<BottomDrawerHandle>(null);
  const count = filter.filtered.length;
  return (
    <Row contentPosition="space-between" gap={8} style={{ flexWrap: 'wrap' }}>
      <Text size={16} color="GRAY_SECONDARY" aria-live="polite" wrap>
        {t(count > 1 ? 'MY_SCHEDULE.TOTAL_OF_PLURAL' : 'MY_SCHEDULE.TOTAL_OF', { count })}
      </Text>
      {(filter.isOn || count > 1) && (
        <SearchFilter.FiltersButton
          hasShadow
          text={t('COMMON.FILTER')}
          badge={filter.isOn ? 1 : undefined}
          onPress={() => drawer.current?.open()}
        />
      )}
      <SearchFilter.ChoiceDrawer modalizeRef={drawer} label={t('MY_SCHEDULE.AUTHORIZATION_TYPES')} {...filter} />
    </Row>
  );
}

function NothingToList({ isError, hasNoRetry, reload, empty, failure, onBook }: ScheduleListProps) {
  const { icon, title, text } = empty;
  if (isError) {
    return (
      <Feedback
        icon="error-outline"
        iconType="errored"
        title={t(failure)}
        subtitle={hasNoRetry ? text : t('COMMON.TRY_AGAIN')}
      >
        {!hasNoRetry && (
          <ButtonBox>
            <Button mode="outlined" icon="reload" onPress={reload}>
              {t('COMMON.RELOAD')}
            </Button>
          </ButtonBox>
        )}
      </Feedback>
    );
  }
  return (
    <Feedback iconType="disable" icon={icon} title={title} subtitle={text}>
      {onBook && (
        <ButtonBox>
          <Button mode="contained" onPress={onBook}>
            {t('COMMON.TO_SCHEDULE')}
          </Button>
        </ButtonBox>
      )}
    </Feedback>
  );
}

function CardSkeleton() {
  const styles = useStyles();
  return (
    <View style={styles.skeleton}>
      <Skeleton width="60%" height={20} />
      <Skeleton width="40%" height={16} />
      <Skeleton width="100%" height={16} />
      <Skeleton width="100%" height={16} />
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  content: { gap: 16, padding: 16, paddingBottom: 40 },
  head: { gap: 16 },
  skeleton: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: colors.WHITE },
}));
