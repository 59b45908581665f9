import { RegisterEvent } from '@/core/reporting';
import { FeatureNameEnum } from '@/core/toggles';
import { t } from '@/core/translations';
import { ScheduleTaggingEnum, type BookingKind } from '@/features/booking-core';
import { bookingTitle } from '@/features/booking-gates';
import { checkProximityNetworksHealth, PlaceOptions, type PhonePlace } from '@/features/location';

import { StepBand } from '../../components/StepBand';
import { StepFrame } from '../../components/StepFrame';
import { useCityChoice } from '../../components/useCityChoice';
import { useBooking, useBookingOperations, useSteps } from '../../flow';

/** The toggles that decide whether the member can use the phone's position. */
const toggles: Partial<Record<BookingKind, string>> = {
  HEALTH: FeatureNameEnum.SCHEDULE_GEOLOC,
  EXAM: FeatureNameEnum.SCHEDULE_GEOLOC,
  ODONTO: FeatureNameEnum.SCHEDULE_GEOLOC_ODONTO,
};

/** Lets the member choose where they want to be seen. */
export function PlaceStep() {
  const { next } = useSteps();
  const { setPlace } = useBookingOperations();
  const { schedulingType: kind, flow } = useBooking((booking) => booking);
  const chooseCity = useCityChoice();
  const isInPerson = kind === 'HEALTH';

  const logPress = () => {
    if (isInPerson) void RegisterEvent(ScheduleTaggingEnum.NEXT_TO_ME);
  };
  const takePhonePlace = ({ uf, state, city, latitude, longitude }: PhonePlace) => {
    setPlace({ cdUf: uf, nmUf: state, nmCidade: city, lat: latitude, long: longitude, byManual: false });
    next('choice');
  };
  return (
    <StepFrame title={bookingTitle(kind)} band={<StepBand>{t('SCHEDULE.LOCATION_SELECT.TITLE')}</StepBand>}>
      <PlaceOptions
        toggle={toggles[kind]}
        locate={isInPerson ? checkProximityNetworksHealth : undefined}
        onPressNear={logPress}
        onNear={takePhonePlace}
        onManual={(noUnitsNearYou) => {
          logPress();
          chooseCity('choice', { noUnitsNearYou });
        }}
        goesOnWithoutPosition={flow.rules.goesOnWithoutPosition}
        isQuietWithoutCity={!flow.rules.goesOnWithoutPosition}
      />
    </StepFrame>
  );
}
