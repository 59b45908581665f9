import { useState } from 'react';

import { t } from '@/core/translations';
import { Button } from '@/design-system';

import { useBooking, useStep, useSteps } from '../flow';
import { ChangeDialog, ScheduleTypeModal } from './ChangeDialog';
import { useCityChoice } from './useCityChoice';

interface Props {
  mode?: 'contained' | 'outlined';
  onPress?: () => void;
}

/** Leads to the choice of another place, where the one so far has nothing to book. */
export function PlaceChange({ mode = 'contained', onPress }: Props) {
  const [isAsking, setIsAsking] = useState(false);
  const step = useStep();
  const { next } = useSteps();
  const chooseCity = useCityChoice();
  const isVisit = useBooking(({ schedulingType }) => schedulingType === 'HEALTH');
  return (
    <>
      <Button
        mode={mode}
        onPress={() => {
          onPress?.();
          setIsAsking(true);
        }}
      >
        {t('SCHEDULE.CHANGE_LOCATION_BUTTON')}
      </Button>
      <ChangeDialog
        type={ScheduleTypeModal.LOCATION}
        visible={isAsking}
        onClose={() => setIsAsking(false)}
        onConfirm={() => {
          setIsAsking(false);
          if (isVisit && step === 'units') chooseCity('choice', { isRestart: true });
          else next('place');
        }}
      />
    </>
  );
}
