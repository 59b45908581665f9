import { t } from '@/core/translations';
import { ListEmptyState, useNothing } from '@/design-system';

interface ProtocolEmptyStateProps {
  /** The period has protocols; the filter leaves none. */
  isFilter: boolean;
  onChangeFilter: () => void;
  onChangeDate: () => void;
}

export function ProtocolEmptyState({ isFilter, onChangeFilter, onChangeDate }: ProtocolEmptyStateProps) {
  const { title, text, others } = useNothing({
    title: t('COMMON.RESULTS_NOT_FOUND'),
    text: t(isFilter ? 'CONSULTING_PROTOCOLS.SELECT_OTHER_FILTER' : 'CONSULTING_PROTOCOLS.EMPTY_STATE_DATE_TEXT'),
    things: isFilter ? undefined : t('CONSULTING_PROTOCOLS.NONE_IN_PERIOD.THINGS'),
    hint: t('CONSULTING_PROTOCOLS.NONE_IN_PERIOD.HINT'),
  });
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>{title}</ListEmptyState.Title>
      <ListEmptyState.Text>{text}</ListEmptyState.Text>
      <ListEmptyState.ContainedButton onPress={isFilter ? onChangeFilter : onChangeDate}>
        {t(isFilter ? 'CONSULTING_PROTOCOLS.CHANGE_FILTERS' : 'COMMON.CHANGE_DATE')}
      </ListEmptyState.ContainedButton>
      {others}
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}
