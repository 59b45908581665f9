import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import { PlaceOption, PlaceOptions } from '@/features/location';

import { GuideFrame } from '../components/GuideFrame';
import { useGuide, useGuideOperations } from '../store';
import { useGuideSteps } from '../useGuideSteps';
import { useManualPlace } from '../useManualPlace';

/** Where to look: near the phone, at a place chosen by hand, or around one of the favourites. */
export function PlaceStep() {
  const { texts, nearMeToggle, routes } = useGuide();
  const { next, goOnAt } = useGuideSteps();
  const { setPlace } = useGuideOperations();
  const chooseByHand = useManualPlace();
  const { data: hasFavorites } = useFeatureFlagQuery(FeatureNameEnum.FAVORITE_PLACES, routes.favorites !== undefined);
  return (
    <GuideFrame stage={1} subtitle={t(texts.place)}>
      <PlaceOptions
        toggle={nearMeToggle}
        onManual={chooseByHand}
        onNear={({ latitude, longitude, ...place }) => {
          setPlace({ ...place, isByManual: false, lat: latitude, long: longitude, neighborhoods: [] });
          goOnAt('service');
        }}
      >
        {hasFavorites === true && routes.favorites && (
          <PlaceOption icon="heart-outline" onPress={() => next('favorites')}>
            {t('SCHEDULE.LOCATION_SELECT.FAVORITE_LOCATIONS')}
          </PlaceOption>
        )}
      </PlaceOptions>
    </GuideFrame>
  );
}
