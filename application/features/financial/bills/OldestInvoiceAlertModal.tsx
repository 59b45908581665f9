import { t } from '@/core/translations';
import { getMonthName } from '@/core/utils';
import { Alert, Button, MessageDialog, useTheme } from '@/design-system';
import type { Obligation } from '@/features/home-data';

import type { PendingActionEnum } from '../rules/events';

const actions = {
  copy: 'MY_FINANCIAL.ALERT_PAYMENT.COPY',
  download: 'MY_FINANCIAL.ALERT_PAYMENT.DOWNLOAD',
  share: 'MY_FINANCIAL.ALERT_PAYMENT.SHARE',
  details: 'MY_FINANCIAL.ALERT_PAYMENT.DETAILS',
} as const satisfies Record<PendingActionEnum, string>;

interface OldestInvoiceAlertModalProps {
  oldest: Obligation;
  /** The one that the member reached for. */
  bill: Obligation;
  action: PendingActionEnum;
  overdueCount: number;
  onOpenOldest: () => void;
  /** Goes on with what the member began. */
  onGoOn: () => void;
  onDismiss: () => void;
}

/** Asks to begin with the oldest bill. */
export function OldestInvoiceAlertModal(props: OldestInvoiceAlertModalProps) {
  const { oldest, bill, action, overdueCount, onOpenOldest, onGoOn, onDismiss } = props;
  const { colors } = useTheme();
  const isPlural = overdueCount > 1;
  const [oldestMonth, month] = [oldest, bill].map(({ dtVencimento }) => getMonthName(dtVencimento));
  return (
    <MessageDialog
      title={t('COMMON.ATTENTION')}
      onDismiss={onDismiss}
      iconType="wait"
      icon="info-filled"
      color="GRAY_DARK"
      heading={t(isPlural ? 'MY_FINANCIAL.ALERT_PAYMENT.TITLE_PLURAL' : 'MY_FINANCIAL.ALERT_PAYMENT.TITLE')}
      text={t(isPlural ? 'MY_FINANCIAL.ALERT_PAYMENT.SUB_TITLE_PLURAL' : 'MY_FINANCIAL.ALERT_PAYMENT.SUB_TITLE')}
      details={<Alert type="warning" textColor={colors.ORANGE_LOW} text={t('MY_FINANCIAL.ALERT_PAYMENT.INFO')} />}
    >
      <Button mode="contained" onPress={onOpenOldest}>
        {oldestMonth
          ? t('MY_FINANCIAL.ALERT_PAYMENT.REDIRECT', { month: oldestMonth })
          : t('MY_FINANCIAL.ALERT_PAYMENT.REDIRECT_UNDATED')}
      </Button>
      <Button mode="outlined" onPress={onGoOn}>
        {month ? t(actions[action], { month }) : t('MY_FINANCIAL.ALERT_PAYMENT.GO_ON_UNDATED')}
      </Button>
    </MessageDialog>
  );
}
