import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { capitalizeFirstLetters, writeAmount } from '@/core/utils';
import { Icon, Text, useTheme, type IconName } from '@/design-system';

import type { FoundRequest } from './useReimbursementSearch';

interface Props extends Pick<FoundRequest, 'details'> {
  isOpen?: boolean;
}

/** The facts by which members recognize a request. Closed, it shows its day and amount. */
export function RequestDetails({ details, isOpen = true }: Props) {
  if (!details) return null;
  const { day, cents, provider, document } = details;
  return (
    <View style={styles.details}>
      <Fact
        icon="calendar-focused"
        label={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REQUESTED_ON')}
        value={day || '-'}
      />
      <Fact icon="paid" label={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.INFORMED_AMOUNT')} value={writeAmount(cents)} />
      {isOpen && (
        <>
          <Text color="GRAY_TITLE">
            {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.PROVIDER')}:{' '}
            <Text color="GRAY_DARK">{capitalizeFirstLetters(provider) || '-'}</Text>
          </Text>
          <Text color="GRAY_TITLE">
            {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.FISCAL_DOCUMENT_NUMBER')}:{' '}
            <Text color="GRAY_DARK">{document || '-'}</Text>
          </Text>
        </>
      )}
    </View>
  );
}

function Fact({ icon, label, value }: { icon: IconName; label: string; value: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.fact}>
      <Icon name={icon} size={16} color={colors.GRAY_700} />
      <Text color="GRAY_TITLE" wrap>
        {label} <Text color="GRAY_DARK">{value}</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
