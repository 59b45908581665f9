import { t } from '@/core/translations';
import { ListEmptyState } from '@/design-system';

interface NothingInPeriodProps {
  text: string;
  onChangePeriod?: () => void;
}

/** There is no such paper for the period. */
export function NothingInPeriod({ text, onChangePeriod }: NothingInPeriodProps) {
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>{t('MY_FINANCIAL.NO_RESULTS_FOUND')}</ListEmptyState.Title>
      <ListEmptyState.Text>{text}</ListEmptyState.Text>
      {onChangePeriod && (
        <ListEmptyState.ContainedButton onPress={onChangePeriod}>
          {t('MY_FINANCIAL.CHANGE_DATE')}
        </ListEmptyState.ContainedButton>
      )}
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}
