import { t } from '@/core/translations';
import { Button } from '@/design-system';

import { ScheduleTypeModal } from './ChangeDialog';
import { useChanges } from './useChanges';

interface Props {
  mode?: 'contained' | 'outlined';
  onPress?: () => void;
}

/** Leads to the choice of another place. */
export function PlaceChange({ mode = 'contained', onPress }: Props) {
  const { ask, dialog } = useChanges();
  const press = () => {
    onPress?.();
    ask(ScheduleTypeModal.LOCATION);
  };
  return (
    <>
      <Button mode={mode} onPress={press}>
        {t('SCHEDULE.CHANGE_LOCATION_BUTTON')}
      </Button>
      {dialog}
    </>
  );
}
