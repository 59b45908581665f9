import { t } from '@/core/translations';
import { Button } from '@/design-system';

import { ScheduleTypeModal } from './ChangeDialog';
import { useChanges } from './useChanges';

interface Props {
  mode?: 'contained' | 'outlined';
  /** Whether a dialog first warns the member of what the change means. */
  isAsked?: boolean;
  onPress?: () => void;
}

/** Leads to the choice of another place. */
export function PlaceChange({ mode = 'contained', isAsked = true, onPress }: Props) {
  const { ask, change, dialog } = useChanges();
  const press = () => {
    onPress?.();
    (isAsked ? ask : change)(ScheduleTypeModal.LOCATION);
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
