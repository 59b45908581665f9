import { t } from '@/core/translations';
import { ListEmptyState, useNothing } from '@/design-system';

interface NothingInPeriodProps {
  text: string;
  things: string;
  hint?: string;
  onChangePeriod?: () => void;
}

/** The plan has no such paper for the period; another one of the member's may have. */
export function NothingInPeriod({ onChangePeriod, ...words }: NothingInPeriodProps) {
  const { title, text, others } = useNothing({ title: t('MY_FINANCIAL.NO_RESULTS_FOUND'), isOfPlan: true, ...words });
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>{title}</ListEmptyState.Title>
      <ListEmptyState.Text>{text}</ListEmptyState.Text>
      {onChangePeriod && (
        <ListEmptyState.ContainedButton onPress={onChangePeriod}>
          {t('MY_FINANCIAL.CHANGE_DATE')}
        </ListEmptyState.ContainedButton>
      )}
      {others}
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}
