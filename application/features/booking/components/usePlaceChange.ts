import { useNavigation } from '@react-navigation/native';

import { useBookingOperations, useSteps } from '../flow';
import { useCityChoice } from './useCityChoice';

/**
 * Leads back to the choice of the place from any step. If the place was the phone's position, the list of states opens
 * at once, above the step of the place.
 */
export function usePlaceChange() {
  const navigation = useNavigation();
  const { next } = useSteps();
  const { now } = useBookingOperations();
  const chooseCity = useCityChoice();
  return () => {
    const { flow, scheduleData, beforeTriage = scheduleData } = now();
    const start = flow.routes.initialOptions;
    if (start && navigation.getState()?.routes.some(({ name }) => name === start)) next('initialOptions');
    else if (beforeTriage.district?.byManual) next('place');
    else chooseCity('choice', { isRestart: true });
  };
}
