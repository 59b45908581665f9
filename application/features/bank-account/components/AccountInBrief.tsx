import { StyleSheet, View } from 'react-native';

import { Trans } from '@/core/translations';
import { Text, useTheme } from '@/design-system';

import type { BeneficiaryBankInfo } from '../bankAccount';

interface AccountInBriefProps {
  account: BeneficiaryBankInfo;
}

const withDigit = (number: string, digit: string) => [number.trim(), digit.trim()].filter(Boolean).join('-');

/** An account in a dialog, as it stands on a bank card. */
export function AccountInBrief({ account: { name, ...numbers } }: AccountInBriefProps) {
  const { colors } = useTheme();
  const strong = <Text bold weight={600} lineHeight={20} color="GRAY_DARK" />;
  return (
    <View style={[styles.account, { backgroundColor: colors.GRAY_20 }]}>
      <Text bold weight={600} color="GRAY_DARK">
        {name.text}
      </Text>
      <Text color="GRAY_DARK">
        <Trans
          i18nKey="REGISTRATION_DATA_MY_PROFILE.MODAL.BANK_CONFIRMATION_MODAL.INFO"
          values={{
            agency: withDigit(numbers.agency, numbers.agencyDigit),
            account: withDigit(numbers.account, numbers.digitAccount),
          }}
          components={{ 1: strong, 2: strong }}
        />
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ account: { gap: 8, marginTop: 16, padding: 16, borderRadius: 8 } });
