import { useState } from 'react';

import { t } from '@/core/translations';
import { Button } from '@/design-system';

import { ChangeDialog, ScheduleTypeModal } from './ChangeDialog';
import { usePlaceChange } from './usePlaceChange';

interface Props {
  mode?: 'contained' | 'outlined';
  /** Says first what that means. */
  isAsked?: boolean;
  onPress?: () => void;
}

/** Another place. */
export function PlaceChange({ mode = 'contained', isAsked = true, onPress }: Props) {
  const changePlace = usePlaceChange();
  const [isAsking, setIsAsking] = useState(false);
  const press = () => {
    onPress?.();
    if (isAsked) setIsAsking(true);
    else changePlace();
  };
  return (
    <>
      <Button mode={mode} onPress={press}>
        {t('SCHEDULE.CHANGE_LOCATION_BUTTON')}
      </Button>
      <ChangeDialog
        type={ScheduleTypeModal.LOCATION}
        visible={isAsking}
        onClose={() => setIsAsking(false)}
        onConfirm={() => {
          setIsAsking(false);
          changePlace();
        }}
      />
    </>
  );
}
