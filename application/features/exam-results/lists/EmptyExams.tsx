import { t, type TextKey } from '@/core/translations';
import { ListEmptyState, useNothing } from '@/design-system';

import { BookExam, useCanBookExam } from './BookExam';

interface EmptyExamsProps {
  title: TextKey;
  text: TextKey;
  /** What the list would contain. Only given if nothing is filtered. */
  things?: TextKey;
  /** Only given if something is filtered. Without it, the member may book an exam instead. */
  onClearFilters?: () => void;
}

export function EmptyExams({ title, text, things, onClearFilters }: EmptyExamsProps) {
  const canBookExam = useCanBookExam();
  const nothing = useNothing({ title: t(title), text: t(text), things: things && t(things) });
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Content>
        <ListEmptyState.Title>{nothing.title}</ListEmptyState.Title>
        <ListEmptyState.Text>{nothing.text}</ListEmptyState.Text>
      </ListEmptyState.Content>
      {onClearFilters ? (
        <ListEmptyState.OutlinedButton onPress={onClearFilters}>
          {t('COMMON.CLEAR_FILTERS')}
        </ListEmptyState.OutlinedButton>
      ) : (
        canBookExam && <BookExam />
      )}
      {nothing.others}
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}
