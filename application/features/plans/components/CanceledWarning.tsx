import { t, Trans } from '@/core/translations';
import { Text, WarningAlert } from '@/design-system';

/** Says that a contract was cancelled, and when. */
export function CanceledWarning({ cancellationDate }: { cancellationDate?: string }) {
  return (
    <WarningAlert
      type="warning"
      align="center"
      padding="8px"
      noMarginTop
      customDescription={
        <Text size={14} lineHeight={20} color="ORANGE_LOW">
          {cancellationDate ? (
            <Trans
              i18nKey="USER_CARD.CONTRACT_CANCELED_IN"
              values={{ cancellationDate }}
              components={{ 1: <Text weight={700} /> }}
            />
          ) : (
            t('USER_CARD.CONTRACT_CANCELED')
          )}
        </Text>
      }
    />
  );
}
