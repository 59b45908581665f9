import { useState } from 'react';

import { useSteps } from '../flow';
import { ChangeDialog, ScheduleTypeModal } from './ChangeDialog';
import { usePlaceChange } from './usePlaceChange';

const { LOCATION, SPECIALTY, EXAM, PROVIDER, NEIGHBORHOOD } = ScheduleTypeModal;

/**
 * Leads the member back to what they have chosen before. `ask` first warns them in `dialog`, and `change` goes there at
 * once. `close` closes what stands above the step.
 */
export function useChanges(close?: () => void) {
  const { next } = useSteps();
  const changePlace = usePlaceChange();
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
