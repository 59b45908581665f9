import { t } from '@/core/translations';
import { ListEmptyState } from '@/design-system';

interface ProtocolEmptyStateProps {
  /** The period has protocols; the filter leaves none. */
  isFilter: boolean;
  onChangeFilter: () => void;
  onChangeDate: () => void;
}

export function ProtocolEmptyState({ isFilter, onChangeFilter, onChangeDate }: ProtocolEmptyStateProps) {
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>{t('COMMON.RESULTS_NOT_FOUND')}</ListEmptyState.Title>
      <ListEmptyState.Text>
        {t(isFilter ? 'CONSULTING_PROTOCOLS.SELECT_OTHER_FILTER' : 'CONSULTING_PROTOCOLS.EMPTY_STATE_DATE_TEXT')}
      </ListEmptyState.Text>
      <ListEmptyState.ContainedButton onPress={isFilter ? onChangeFilter : onChangeDate}>
        {t(isFilter ? 'CONSULTING_PROTOCOLS.CHANGE_FILTERS' : 'COMMON.CHANGE_DATE')}
      </ListEmptyState.ContainedButton>
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}
