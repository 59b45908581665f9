import { t, Trans } from '@/core/translations';
import { Text, useTheme, WarningAlert } from '@/design-system';

import { useEletronicBillService } from '../subscription/useEletronicBillService';

/** Tells the holder of the digital invoice, or that it is on. */
export function DigitalInvoiceNotice() {
  const { colors } = useTheme();
  const { showInFinancial, acceptedEletronicBill, onVerifyEmail, onFindOutMore } = useEletronicBillService();
  if (!showInFinancial) return null;
  if (acceptedEletronicBill) {
    return (
      <WarningAlert
        type="subscription-digital-boleto"
        radius={8}
        noMarginTop
        align="center"
        iconName="check-circle-filled"
        iconColor={colors.GREEN_DARK}
        description={
          <Trans
            i18nKey="DIGITAL_BOLETO_SUBSCRIPTION.ALERT.SUCCESS.DESCRIPTION"
            components={{ 1: <Text color="PRIMARY" textDecoration="underline" onPress={onFindOutMore} /> }}
          />
        }
      />
    );
  }
  return (
    <WarningAlert
      type="info"
      radius={8}
      noMarginTop
      iconName="receipt-long-filled"
      description={
        <Trans i18nKey="DIGITAL_BOLETO_SUBSCRIPTION.ALERT.DEFAULT.DESCRIPTION" components={{ 1: <Text bold /> }} />
      }
      button={{
        label: t('DIGITAL_BOLETO_SUBSCRIPTION.ALERT.DEFAULT.BUTTON'),
        onPress: () => void onVerifyEmail(),
        style: { marginTop: 8 },
      }}
    />
  );
}
