import { useCanceledContract } from '@/core/session';
import { t, Trans } from '@/core/translations';
import { Text, useTheme, WarningAlert } from '@/design-system';

/** Tells members whose contract ends until when their costs are reimbursed. */
export function LastDayWarning({ cancellationDate }: { cancellationDate?: string }) {
  const { colors } = useTheme();
  return (
    <WarningAlert
      type="warning"
      noMarginTop
      titleColor={colors.ORANGE_LOW}
      descriptionColor={colors.ORANGE_LOW}
      title={
        <Trans
          i18nKey="USER_CARD.CONTRACT_CANCELED_IN"
          values={{ cancellationDate }}
          components={{ 1: <Text weight={700} /> }}
        />
      }
      description={t('REIMBURSEMENT.CANCELLATION_DATE_INFO')}
    />
  );
}

/** Tells members that their contract has ended. */
export function CanceledContractWarning() {
  const { isCancelled, cancellationDate } = useCanceledContract();
  return isCancelled ? <LastDayWarning cancellationDate={cancellationDate} /> : null;
}
