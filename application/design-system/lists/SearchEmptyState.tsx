import { t } from '@/core/translations';

import { ListEmptyState } from '../display/ListEmptyState';

export type SearchEmptyStateProps = { buttonAction: () => void; description?: string };

/** What a search that found nothing shows. */
export function SearchEmptyState({ buttonAction, description }: SearchEmptyStateProps) {
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>{t('COMMON.RESULTS_NOT_FOUND')}</ListEmptyState.Title>
      {description ? <ListEmptyState.Text>{description}</ListEmptyState.Text> : null}
      <ListEmptyState.OutlinedButton onPress={buttonAction}>
        {t('LOCATIONS.CLEAR_SEARCH')}
      </ListEmptyState.OutlinedButton>
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}
