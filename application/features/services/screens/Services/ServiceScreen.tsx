import { useRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { t } from '@/core/translations';
import {
  EmptyState,
  FeedbackRequestError,
  Layout,
  Loading,
  SearchBar,
  useFoundCount,
  WarningAlert,
} from '@/design-system';

import { MenuList } from './MenuList';
import { MenuShortcut } from './MenuShortcut';
import { useServicesController } from './useServicesController';

export interface ServicesParams {
  /** Whoever comes from the home's search wants to type at once. */
  autoFocus?: boolean;
}

/** All services of the member's plan, to look through or to search. */
export function ServiceScreen({ route }: { route: { params?: ServicesParams } }) {
  const controller = useServicesController();
  const list = useRef<ScrollView>(null);
  useFoundCount(controller.tiles.length + controller.filteredMenuItemsList.length, controller.searchValue);
  return (
    <Layout
      scrollFab
      externalScrollRef={list}
      keyboardShouldPersistTaps="handled"
      header={
        <View style={styles.search}>
          <SearchBar
            placeholder={t('COMMON.SEARCH_SERVICE')}
            value={controller.searchValue}
            onChangeText={(text) => {
              controller.updateSearch(text);
              // whoever has scrolled down sees the first results
              list.current?.scrollTo({ y: 0, animated: false });
            }}
            focused={route.params?.autoFocus}
          />
        </View>
      }
    >
      <Content {...controller} />
    </Layout>
  );
}

function Content({
  memberCode,
  isLoading,
  hasFailed,
  retry,
  isHospitalOnly,
  hasAccordion,
  filteredMenuItemsList,
  tiles,
  closedSections,
  toggleSection,
  clearSearchField,
  handleOpenChatOnline,
}: ReturnType<typeof useServicesController>) {
  if (isLoading) return <Loading text={t('COMMON.LOADING')} />;
  if (hasFailed) return <FeedbackRequestError onRetry={retry} />;
  return (
    // What the former person pressed keeps no row busy for the next.
    <View key={memberCode} style={styles.content}>
      {isHospitalOnly && <WarningAlert noMarginTop type="warning" description={t('SERVICES.ONLY_HOSPITAL_SERVICE')} />}
      {tiles.length === 0 && filteredMenuItemsList.length === 0 ? (
        <EmptyState
          title={t('COMMON.RESULT_NOT_FOUND_FILTER')}
          description={t('COMMON.CLEAR_FILTER_SERVICES')}
          secondaryTitleButton={t('COMMON.CLEAR_FILTER')}
          secondaryActionButton={clearSearchField}
          titleButton={t('COMMON.START_CHAT_ONLINE')}
          buttonAction={handleOpenChatOnline}
        />
      ) : (
        <>
          <MenuShortcut items={tiles} />
          <MenuList
            items={filteredMenuItemsList}
            hasAccordion={hasAccordion}
            closedSections={closedSections}
            toggleSection={toggleSection}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: 16, paddingVertical: 12 },
  content: { gap: 24, paddingHorizontal: 16, paddingTop: 24 },
});
