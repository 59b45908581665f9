import { t, type TextKey } from '@/core/translations';
import { Button, ListEmptyState } from '@/design-system';
import { openGuide } from '@/features/procedure-search';
import { Navigators } from '@/navigation/names';

import { ChatButton } from '../../components/ChatButton';
import { useBooking } from '../../flow';

interface Props {
  /** What the member has asked for by name. */
  narrowedBy?: 'search' | 'professional';
  onClear: () => void;
}

/** Tells the member that there are no free hours. */
export function HoursEmpty({ narrowedBy, onClear }: Props) {
  const { schedulingType: kind, flow } = useBooking((booking) => booking);
  const isClearable = kind === 'EXAM' || narrowedBy !== undefined;
  const hasGuide = !isClearable && flow.rules.offersGuide;
  const isDental = kind === 'ODONTO';
  const guide = isDental ? Navigators.DENTAL_GUIDE_NAVIGATOR : Navigators.MEDICAL_GUIDE_NAVIGATOR;
  const words = (): [title: TextKey, text: TextKey] => {
    if (narrowedBy === 'professional')
      return ['SCHEDULE.SCHEDULE_NOT_FOUND', 'SCHEDULE.SCHEDULE_NOT_FOUND_DESCRIPTION'];
    return [
      isClearable ? 'COMMON.RESULT_NOT_FOUND_FILTERS' : 'COMMON.RESULTS_NOT_FOUND',
      hasGuide
        ? 'SCHEDULE.CONSULT_MEDICAL_GUIDE_EMPTY_STATE_MESSAGE'
        : 'SCHEDULE.CONSULT_MEDICAL_GUIDE_PROVIDERS_TEXT_MAX_RADIUS',
    ];
  };
  const [title, text] = words();
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>{t(title)}</ListEmptyState.Title>
      <ListEmptyState.Text>{t(text)}</ListEmptyState.Text>
      <ListEmptyState.Actions>
        <ChatButton mode={hasGuide ? 'outlined' : 'contained'} isCounted />
        {hasGuide && (
          <Button mode="contained" onPress={() => openGuide(guide)}>
            {t(isDental ? 'COMMON.CONSULT_ODONTO_GUIDE' : 'COMMON.CONSULT_MEDICAL_GUIDE')}
          </Button>
        )}
        {isClearable && (
          <Button mode="outlined" onPress={onClear}>
            {t('SCHEDULE.CLEAR_FILTERS')}
          </Button>
        )}
      </ListEmptyState.Actions>
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}
