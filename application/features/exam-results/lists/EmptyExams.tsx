import { t, type TextKey } from '@/core/translations';
import { ListEmptyState } from '@/design-system';

interface EmptyExamsProps {
  title: TextKey;
  text: TextKey;
  onClearFilters?: () => void;
}

export function EmptyExams({ title, text, onClearFilters }: EmptyExamsProps) {
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Content>
        <ListEmptyState.Title>{t(title)}</ListEmptyState.Title>
        <ListEmptyState.Text>{t(text)}</ListEmptyState.Text>
      </ListEmptyState.Content>
      {onClearFilters && (
        <ListEmptyState.Actions>
          <ListEmptyState.OutlinedButton onPress={onClearFilters}>
            {t('COMMON.CLEAR_FILTERS')}
          </ListEmptyState.OutlinedButton>
        </ListEmptyState.Actions>
      )}
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}
