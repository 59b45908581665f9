import { useState } from 'react';

import { t } from '@/core/translations';
import { Button } from '@/design-system';

import { ChangeDialog, ScheduleTypeModal } from './ChangeDialog';
import { usePlaceChange } from './usePlaceChange';

/** Another place, after a word on what that means. */
export function PlaceChange({ mode = 'contained' }: { mode?: 'contained' | 'outlined' }) {
  const changePlace = usePlaceChange();
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <Button mode={mode} onPress={() => setIsAsking(true)}>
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
