import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CardListItem } from '@/design-system';
import { requestLocation } from '@/features/location';
import { TypeLocationFlow } from '@/features/plans';

import { StepFrame } from '../../components/StepFrame';
import { useBooking, useBookingOperations, useSteps } from '../../flow';

const sources = {
  HEALTH: 'healthV2',
  TELECONSULTATION: 'teleconsultationV2',
  ODONTO: 'dental',
  EXAM: 'examRegions',
} as const;

/** Where the member wants to be seen. */
export function PlaceStep() {
  const { next } = useSteps();
  const { setPlace } = useBookingOperations();
  const { flow, schedulingType } = useBooking((booking) => booking);
  const chooseCity = () =>
    next(
      'cities',
      requestLocation({
        typeLocationFlow: TypeLocationFlow.Schedule,
        source: sources[schedulingType],
        scheduleType: schedulingType,
        routeBack: flow.routes.choice,
        onUpdateLocation: (city, state) =>
          setPlace({
            cdUf: state.value,
            nmUf: state.name,
            nmCidade: city.value,
            nmBairro: city.neighborhood,
            nmTipoLocal: city.type,
            byManual: true,
          }),
      }),
    );
  return (
    <StepFrame title={t('SCHEDULE.LOCATION_SELECT.TITLE')}>
      <View style={styles.options}>
        <CardListItem icon="my-location-filled" text={t('SCHEDULE.LOCATION_SELECT.MANUAL')} onPress={chooseCity} />
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ options: { padding: 16, gap: 8 } });
