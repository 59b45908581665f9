import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { Button, CustomHeader, EmptyState, Layout, Loaded, MessageDialog, SearchFilter } from '@/design-system';
import {
  BreadcrumbsLocation,
  NeighborhoodList,
  reopenCities,
  useNeighborhoodChoice,
  type LocationAnswer,
  type Neighborhood,
} from '@/features/location';
import { ChatRoomFlow, useWebView } from '@/features/online-chat';

import { useGuideOperations } from '../store';
import { useGuideQuery } from '../useGuideQuery';
import { useGuideSteps } from '../useGuideSteps';

/** Always the same, or everything ticked would be forgotten at each drawing. */
const none: Neighborhood[] = [];

/** Which neighbourhoods of the chosen city count. Only here the city becomes the guide's place. */
export function NeighborhoodsStep({ route }: { route: { params?: LocationAnswer } }) {
  const { back, goOnAt } = useGuideSteps();
  const { setPlace, resetStates } = useGuideOperations();
  const { city = '', state = '', uf = '' } = route.params?.locationData ?? {};
  const place = { city, state, uf, isByManual: true, neighborhoods: [] };
  const query = useGuideQuery('neighborhoods', [place], (guide, registration) =>
    guide.getNeighborhoods({ place }, registration),
  );
  const choice = useNeighborhoodChoice<Neighborhood>(query.data ?? none);
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  const { loadingUrl, handleChangeRouteWebView } = useWebView();
  const openChat = async () => {
    if (await handleChangeRouteWebView(ChatRoomFlow.LOCATION_FIST_ACCESS)) setIsHelpOpen(false);
  };

  const backToCities = () => {
    if (route.params) reopenCities(route.params, { name: state, value: uf });
    back();
  };
  const goOn = () => {
    resetStates();
    // All ticked: no unit is left out for its neighbourhood.
    setPlace({ ...place, neighborhoods: choice.isAll ? [] : choice.selected });
    goOnAt('service');
  };
  return (
    <>
      <Layout
        backgroundColor="GRAY_20"
        header={
          <>
            <CustomHeader title={t('COMPONENTS.GUIDE_FLOW.SELECT_THE_NEIGHBORHOOD')} leftButtonAction={back} />
            <BreadcrumbsLocation currentStep={3} onPress={(step) => (step === 'cidade' ? backToCities() : back())} />
            <SearchFilter.Container>
              <SearchFilter.SearchInput
                placeholder={t('SCHEDULE.SEARCH_NEIGHBORHOOD')}
                value={choice.search}
                onChangeText={choice.setSearch}
              />
            </SearchFilter.Container>
          </>
        }
        footer={
          query.data ? (
            <Button mode="contained" disabled={choice.selected.length === 0} onPress={goOn}>
              {t('COMMON.GO_ADVANCE')}
            </Button>
          ) : null
        }
      >
        <Loaded query={query}>
          {() => (
            <>
              {choice.shown.length > 0 ? (
                <NeighborhoodList choice={choice} />
              ) : (
                <View style={styles.empty}>
                  <EmptyState
                    title={t('SCHEDULE.EMPTY_NEIGHBORHOOD')}
                    description={t('SCHEDULE.EMPTY_NEIGHBORHOOD_DESCRIPTION')}
                    secondaryTitleButton={t('SCHEDULE.CHANGE_LOCATION_BUTTON')}
                    secondaryActionButton={() => goOnAt('place')}
                  />
                </View>
              )}
              <View style={styles.missing}>
                <Button mode="outlined" onPress={() => setIsHelpOpen(true)}>
                  {t('SCHEDULE.DIND_FIND_NEIGHBORHOOD')}
                </Button>
              </View>
            </>
          )}
        </Loaded>
      </Layout>
      <MessageDialog
        visible={isHelpOpen}
        title={t('COMMON.WARNING')}
        iconType="confirm"
        heading={t('LOCATIONS.NOT_FIND_NEIGHBORHOOD_GUIDEFLOW')}
        text={t('LOCATIONS.NEIGHBORHOOD_NOT_FOUND_DESCRIPTION')}
        onDismiss={() => setIsHelpOpen(false)}
      >
        <Button
          mode="contained"
          onPress={() => {
            setIsHelpOpen(false);
            backToCities();
          }}
        >
          {t('LOCATIONS.ALTER_CITY')}
        </Button>
        <Button mode="outlined" loading={loadingUrl === loadingStatesEnum.PENDING} onPress={() => void openChat()}>
          {t('COMMON.SPEAK_TO_ONLINE_SUPPORT')}
        </Button>
      </MessageDialog>
    </>
  );
}

const styles = StyleSheet.create({ empty: { padding: 16 }, missing: { paddingHorizontal: 16, paddingBottom: 16 } });
