import { StyleSheet, View } from 'react-native';

import { t, Trans } from '@/core/translations';
import { QuestionDialog, Text, useTheme } from '@/design-system';

import type { BeneficiaryBankInfo } from '../bankAccount';

interface BankDataConfirmationModalProps {
  bankData: BeneficiaryBankInfo;
  onClose: () => void;
  /** Called once the dialog is closed. */
  onConfirm: () => void;
}

const withDigit = (number: string, digit: string) => (digit ? `${number}-${digit}` : number);

/** Shows the account once more before it is saved. */
export function BankDataConfirmationModal({ bankData, onClose, onConfirm }: BankDataConfirmationModalProps) {
  const { colors } = useTheme();
  const strong = <Text bold weight={600} lineHeight={20} color="GRAY_DARK" />;
  return (
    <QuestionDialog
      title={t('COMMON.ATTENTION')}
      iconType="info"
      icon="info-filled"
      heading={t('REGISTRATION_DATA_MY_PROFILE.MODAL.BANK_CONFIRMATION_MODAL.TEXT')}
      text={t('REGISTRATION_DATA_MY_PROFILE.MODAL.BANK_CONFIRMATION_MODAL.DESCRIPTION')}
      details={
        <View style={[styles.account, { backgroundColor: colors.GRAY_20 }]}>
          <Text bold weight={600} color="GRAY_DARK">
            {bankData.name.text}
          </Text>
          <Text color="GRAY_DARK">
            <Trans
              i18nKey="REGISTRATION_DATA_MY_PROFILE.MODAL.BANK_CONFIRMATION_MODAL.INFO"
              values={{
                agency: withDigit(bankData.agency, bankData.agencyDigit),
                account: withDigit(bankData.account, bankData.digitAccount),
              }}
              components={{ 1: strong, 2: strong }}
            />
          </Text>
        </View>
      }
      onDismiss={onClose}
      onConfirm={() => {
        onClose();
        onConfirm();
      }}
    />
  );
}

const styles = StyleSheet.create({ account: { gap: 8, marginTop: 16, padding: 16, borderRadius: 8 } });
