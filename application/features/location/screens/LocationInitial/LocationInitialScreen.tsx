import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import {
  Button,
  ContentContainer,
  CustomHeader,
  Layout,
  PageLoading,
  SpacerVertical,
  StepperProgressBar,
} from '@/design-system';

import { LocationHeader } from '../../components/LocationHeader';
import { PlaceCard } from '../../components/PlaceCard';
import { useLocationContext } from '../../LocationContext';
import { LocationScreens, type LocationNavigation } from '../../routes';

/** Where a new member begins: the region of the phone, or one chosen by hand. */
export function LocationInitialScreen() {
  const navigation = useNavigation<LocationNavigation>();
  const { loading, locationGPS, locationSelected, updateLocationSelected, getInitialInfos } = useLocationContext();
  useFocusEffect(useCallback(() => void getInitialInfos(), [getInitialInfos]));

  const place = locationSelected ?? locationGPS;
  const goOn = (chosen: typeof place) => {
    updateLocationSelected(chosen);
    navigation.navigate(LocationScreens.LOCATION_CONFIRMATION_NAVIGATOR);
  };

  const header = <CustomHeader showLogoImage />;
  if (loading !== loadingStatesEnum.DONE) {
    return (
      <Layout header={header}>
        <PageLoading />
      </Layout>
    );
  }
  return (
    <Layout
      header={header}
      backgroundColor="GRAY_20"
      footer={
        <>
          <Button onPress={() => goOn(undefined)}>{t('COMMON.NOT_INFORM')}</Button>
          <SpacerVertical />
          <Button mode="contained" icon="arrow-right-filled" disabled={!place} onPress={() => goOn(place)}>
            {t('COMMON.CONTINUE')}
          </Button>
        </>
      }
    >
      <LocationHeader title={t('LOCATIONS.CONFIRM_SERVICE_CITY')} />
      <StepperProgressBar activeStep={3} totalSteps={4} pdBottom={16} />
      <ContentContainer>
        <PlaceCard place={place} onPress={() => navigation.navigate(LocationScreens.LOCATION_NAVIGATOR)} />
      </ContentContainer>
    </Layout>
  );
}
