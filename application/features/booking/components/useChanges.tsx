import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { RegisterEvent } from '@/core/reporting';
import { ScheduleChangeTypeTaggingNames, ScheduleTaggingEnum, ScheduleTaggingVariables } from '@/features/booking-core';

import { useBooking, useStep, useSteps } from '../flow';
import { ChangeDialog, ScheduleTypeModal } from './ChangeDialog';
import { useCityChoice } from './useCityChoice';
import { usePlaceChange } from './usePlaceChange';

const { LOCATION, SPECIALTY, EXAM, PROVIDER, NEIGHBORHOOD } = ScheduleTypeModal;

/** Leads from a summary of the booking to another place. Which way depends on where the booking began. */
function useOtherPlace() {
  const navigation = useNavigation();
  const step = useStep();
  const { next } = useSteps();
  const { flow, schedulingType: kind } = useBooking((booking) => booking);
  const chooseCity = useCityChoice();
  const changePlace = usePlaceChange();
  return () => {
    if (step === 'review') {
      const start = flow.routes.initialOptions;
      const hasOptions = navigation.getState()?.routes.some(({ name }) => name === start) === true;
      return hasOptions ? chooseCity('initialOptions', { isRestart: true }) : next('place');
    }
    if (kind !== 'ODONTO' || step === 'neighborhoods') return changePlace();
    void RegisterEvent(ScheduleTaggingEnum.CHANGE_INITIAL_OPTIONS_DATA, {
      [ScheduleTaggingVariables.CHANGE_TYPE]: ScheduleChangeTypeTaggingNames.LOCATION,
    });
    return chooseCity('initialOptions');
  };
}

/**
 * Leads the member back to what they have chosen before. `ask` first warns them in `dialog`, and `change` goes there at
 * once. `close` closes what stands above the step.
 */
export function useChanges(close?: () => void) {
  const { next } = useSteps();
  const changePlace = useOtherPlace();
  const [type, setType] = useState<ScheduleTypeModal>(LOCATION);
  const [isAsking, setIsAsking] = useState(false);
  const change = (what: ScheduleTypeModal) => {
    close?.();
    if (what === LOCATION) changePlace();
    else if (what === SPECIALTY || what === EXAM) next('choice');
    else if (what === PROVIDER) next('units');
    else if (what === NEIGHBORHOOD) next('neighborhoods');
  };
  return {
    change,
    ask: (what: ScheduleTypeModal) => {
      setType(what);
      setIsAsking(true);
    },
    dialog: (
      <ChangeDialog
        type={type}
        visible={isAsking}
        onClose={() => setIsAsking(false)}
        onConfirm={(what) => {
          setIsAsking(false);
          change(what);
        }}
      />
    ),
  };
}
