import { useNavigation } from '@react-navigation/native';

import { useBookingOperations, useSteps } from '../flow';
import { useCityChoice } from './useCityChoice';

/**
 * Back to the choice of the place, wherever the booking stands. Who was seen near the phone is shown the states, with the
 * step of the place beneath.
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
