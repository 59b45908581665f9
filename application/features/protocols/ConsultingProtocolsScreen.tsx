import { useRef } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import { t } from '@/core/translations';
import {
  Alert,
  Button,
  CustomHeader,
  FeedbackRequestError,
  Layout,
  Loading,
  LongList,
  PeriodDialog,
  PeriodHint,
  SearchFilter,
  Text,
  useShowFab,
  type LongListProps,
} from '@/design-system';
import { goBack } from '@/navigation/moves';

import { BottomDrawerFilter } from './components/BottomDrawerFilter';
import { DetailsBottomDrawer } from './components/DetailsBottomDrawer';
import { ProtocolAccordionCard } from './components/ProtocolAccordionCard';
import { ProtocolCard } from './components/ProtocolCard';
import { ProtocolEmptyState } from './components/ProtocolEmptyState';
import type { ConsultedProtocol } from './ConsultingProtocolsService';
import { lastSelectableDay } from './rules/period';
import { useConsultingProtocolsController } from './useConsultingProtocolsController';

type Controller = ReturnType<typeof useConsultingProtocolsController>;

/** What the member has asked of the customer service. */
export function ConsultingProtocolsScreen() {
  const controller = useConsultingProtocolsController();
  const { isLoading, isError, refetch } = controller;
  const listRef = useRef<FlatList>(null);
  const { showScrollFab, handleScroll } = useShowFab();
  const isReady = !isLoading && !isError;
  return (
    <>
      <Layout
        disableScrollView
        backgroundColor="GRAY_10"
        header={<CustomHeader title={t('CONSULTING_PROTOCOLS.TITLE')} leftButtonAction={goBack} />}
        scrollFab={isReady}
        scrollFabSectionList={isReady && showScrollFab}
        flatListRef={listRef}
      >
        {isLoading && <Loading text={t('COMMON.LOADING')} />}
        {!isLoading && isError && <FeedbackRequestError onRetry={refetch} />}
        {isReady && (
          <>
            <ActionBar {...controller} />
            <List {...controller} ref={listRef} onScroll={handleScroll} />
          </>
        )}
      </Layout>
      <BottomDrawerFilter
        modalRef={controller.filterDrawerRef}
        options={controller.options}
        onApply={controller.handleApplyFilter}
      />
      {controller.isChoosingDates && (
        <PeriodDialog
          period={controller.dates}
          maxDate={lastSelectableDay}
          confirm={{ text: t('COMMON.APPLY') }}
          onConfirm={controller.changeDates}
          onClear={controller.clearDates}
          onDismiss={controller.closeDates}
        />
      )}
      {controller.hasTrails && (
        <DetailsBottomDrawer modalRef={controller.detailsDrawerRef} protocol={controller.selectedProtocol} />
      )}
    </>
  );
}

/** The period and the filters; a first visit points at them. */
function ActionBar({ period, openDates, appliedFilters, openFilter }: Controller) {
  return (
    <PeriodHint text={t('CONSULTING_PROTOCOLS.TOOLTIP_TEXT')}>
      <SearchFilter.Container>
        <SearchFilter.Actions>
          <Button compact edge="left" icon="edit" labelStyle={styles.period} onPress={openDates} style={styles.dates}>
            {t('CONSULTING_PROTOCOLS.PERIOD', period)}
          </Button>
          <SearchFilter.FiltersButton text={t('COMMON.FILTER')} badge={appliedFilters} onPress={openFilter} />
        </SearchFilter.Actions>
      </SearchFilter.Container>
    </PeriodHint>
  );
}

function List({
  protocols,
  hasTrails,
  openDetails,
  isEmptyByFilter,
  openFilter,
  openDates,
  ref,
  onScroll,
}: Controller & Pick<LongListProps<ConsultedProtocol>, 'ref' | 'onScroll'>) {
  return (
    <LongList
      ref={ref}
      onScroll={onScroll}
      data={protocols}
      // One may be listed twice.
      keyExtractor={({ registro }, index) => `${registro}-${index}`}
      renderItem={({ item }) =>
        hasTrails ? <ProtocolCard protocol={item} onPress={openDetails} /> : <ProtocolAccordionCard protocol={item} />
      }
      initialNumToRender={10}
      maxToRenderPerBatch={10}
      removeClippedSubviews
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <View style={styles.top}>
          <Alert removeMarginTop text={t('CONSULTING_PROTOCOLS.PROTOCOL_INFO')} />
          {protocols.length > 0 && (
            <Text aria-live="polite" color="GRAY_TEXT">
              {protocols.length} {t(protocols.length > 1 ? 'COMMON.FOUND_RESULTS' : 'COMMON.FOUND_RESULT')}
            </Text>
          )}
        </View>
      }
      ListEmptyComponent={
        <ProtocolEmptyState isFilter={isEmptyByFilter} onChangeFilter={openFilter} onChangeDate={openDates} />
      }
    />
  );
}

const styles = StyleSheet.create({
  dates: { flexShrink: 1 },
  period: { fontSize: 14 },
  list: { gap: 16, padding: 16 },
  top: { gap: 16 },
});
