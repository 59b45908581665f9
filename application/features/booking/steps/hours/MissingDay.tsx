import { t } from '@/core/translations';
import { Button, CustomCard, Text } from '@/design-system';

interface Props {
  /** The day as its heading writes it. */
  day: string;
  isRetrying: boolean;
  onRetry: () => void;
}

/** Stands in place of the hours of a day that didn't load. */
export function MissingDay({ day, isRetrying, onRetry }: Props) {
  return (
    <CustomCard about={day} style={{ gap: 12 }}>
      <Text color="GRAY_TEXT">{t('SCHEDULE.ERROR_LOADING_PROFESSIONALS')}</Text>
      <Button mode="outlined" icon="reload" loading={isRetrying} onPress={onRetry}>
        {t('SCHEDULE.TRY_AGAIN')}
      </Button>
    </CustomCard>
  );
}
