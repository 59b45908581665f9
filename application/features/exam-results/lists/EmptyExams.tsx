import { t, type TextKey } from '@/core/translations';
import { ListEmptyState } from '@/design-system';

import { BookExam, useCanBookExam } from './BookExam';

interface EmptyExamsProps {
  title: TextKey;
  text: TextKey;
  /** Only given if something is filtered. Without it, the member may book an exam instead. */
  onClearFilters?: () => void;
}

export function EmptyExams({ title, text, onClearFilters }: EmptyExamsProps) {
  const canBookExam = useCanBookExam();
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Content>
        <ListEmptyState.Title>{t(title)}</ListEmptyState.Title>
        <ListEmptyState.Text>{t(text)}</ListEmptyState.Text>
      </ListEmptyState.Content>
      {onClearFilters ? (
        <ListEmptyState.OutlinedButton onPress={onClearFilters}>
          {t('COMMON.CLEAR_FILTERS')}
        </ListEmptyState.OutlinedButton>
      ) : (
        canBookExam && <BookExam />
      )}
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}
