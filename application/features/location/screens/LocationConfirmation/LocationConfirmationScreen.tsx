import { useNavigation } from '@react-navigation/native';

import { RegisterEvent } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { Button, ContentContainer, CustomHeader, Layout, StepperProgressBar } from '@/design-system';
import { PlanBeneficiaryTaggingEnum, PlanCard } from '@/features/plans';
import { goTo, replaceWith } from '@/navigation/moves';
import { Navigators, Screens } from '@/navigation/names';

import { LocationHeader } from '../../components/LocationHeader';
import { PlaceCard } from '../../components/PlaceCard';
import { useLocationContext } from '../../LocationContext';
import { LocationScreens, type LocationNavigation } from '../../routes';

/** The last step of a new member's way: beneficiary and region at a glance. */
export function LocationConfirmationScreen() {
  const navigation = useNavigation<LocationNavigation>();
  const { selectedPlan, selectedBeneficiary, handleSaveLocation } = useAuth();
  const { locationSelected: place } = useLocationContext();

  const confirm = async () => {
    if (place) await handleSaveLocation({ state: place.state, uf: place.stateCode, city: place.city }, true);
    void RegisterEvent(PlanBeneficiaryTaggingEnum.USER_AND_CITY_SELECTED);
    replaceWith(Navigators.START_NAVIGATOR);
  };

  return (
    <Layout
      header={<CustomHeader showLogoImage />}
      backgroundColor="GRAY_20"
      footer={
        <Button mode="contained" icon="success" onPress={() => void confirm()}>
          {t('COMMON.CONFIRM')}
        </Button>
      }
    >
      <LocationHeader title={t('LOCATIONS.CONFIRM_USER_CITY')} />
      <StepperProgressBar activeStep={4} totalSteps={4} pdBottom={16} />
      <ContentContainer>
        {selectedPlan && (
          <PlanCard
            changingPlan
            active={false}
            plan={selectedPlan}
            beneficiary={selectedBeneficiary}
            alterText={t('COMMON.ALTER')}
            onPressChangePlan={() => goTo(Screens.CONTRACT_SELECTION)}
          />
        )}
        <PlaceCard place={place} onPress={() => navigation.navigate(LocationScreens.LOCATION_NAVIGATOR)} />
      </ContentContainer>
    </Layout>
  );
}
