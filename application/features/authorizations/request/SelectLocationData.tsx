import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CustomHeader, HeaderContainer, Layout, Text } from '@/design-system';
import { PlaceOptions, requestLocation, saveRecentLocation } from '@/features/location';
import { TypeLocationFlow } from '@/features/plans';
import { goBack, goTo } from '@/navigation/moves';
import { Navigators, SolicitationAuthorizationScreens as Screens } from '@/navigation/names';

import { stepOf } from './RequestStep';
import { hasPreferenceStep, useRequest } from './store';
import { useRequestWays } from './useRequestWays';

/** Lets the member choose a state and a city for the request, and goes on with it. */
export function usePlaceChoice() {
  const { now, setPlace } = useRequest();
  const { next } = useRequestWays();
  return () => {
    const request = requestLocation({
      typeLocationFlow: TypeLocationFlow.Schedule,
      source: 'authorization',
      present: now()?.place,
      // Read once the place is chosen: by then a slow answer has come.
      get routeBack() {
        return hasPreferenceStep() ? Screens.PROVIDER_OR_LOCATION_PREFERENCE : Screens.ATTACH_MEDICAL_SOLICITATION;
      },
      drawerInfoNotFound: {
        descriptionEmptySearchState: t('AUTHORIZATION_AND_SOLICITATIONS.EMPTY_STATES'),
        descriptionEmptySearchCity: t('AUTHORIZATION_AND_SOLICITATIONS.EMPTY_CITIES'),
        primaryButton: {
          name: t('COMMON.CONSULT_ASSISTANCE'),
          onPress: () => goTo(Navigators.MEDICAL_GUIDE_NAVIGATOR),
        },
      },
      onUpdateLocation: (city, state) => {
        setPlace({ city, state });
        void saveRecentLocation({ city, state });
      },
    });
    next(Screens.SELECT_LOCATION, request);
  };
}

/** Where the member wants to be treated: asked first when no place is known, and on demand. */
export const SelectLocationData = stepOf(function PlaceStep() {
  const choose = usePlaceChoice();
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={
        <HeaderContainer>
          <CustomHeader title={t('AUTHORIZATION_AND_SOLICITATIONS.REQUEST_AUTHORIZATION')} leftButtonAction={goBack} />
          <View style={styles.band}>
            <Text size={18} color="WHITE">
              {t('AUTHORIZATION_AND_SOLICITATIONS.LOCATION_SELECT.TITLE')}
            </Text>
          </View>
        </HeaderContainer>
      }
    >
      <PlaceOptions onNear={() => undefined} onManual={choose} />
    </Layout>
  );
});

const styles = StyleSheet.create({ band: { paddingHorizontal: 16, paddingBottom: 12 } });
