import { StyleSheet, View } from 'react-native';

import type { ContactVerdict } from '@/core/services';
import { t, type TextKey } from '@/core/translations';
import { Icon, Skeleton, Text, ThemedIcon, Together, useTheme } from '@/design-system';

const kinds = {
  phone: { icon: 'phone-android-filled', label: 'COMMON.CELL_PHONE', malformed: 'COMMON.INVALID_CELLPHONE' },
  email: { icon: 'mail-filled', label: 'COMMON.EMAIL', malformed: 'COMMON.INVALID_MAIL' },
} as const;
const missing = { phone: 'COMMON.REGISTER_YOUR_PHONE', email: 'COMMON.REGISTER_YOUR_EMAIL' } as const;

interface Props {
  type: keyof typeof kinds;
  value?: string;
  verdict: ContactVerdict;
  isLoading: boolean;
}

/** One way to reach the member, or what is wrong with it. */
export function ContactRow({ type, value, verdict, isLoading }: Props) {
  const { colors } = useTheme();
  const { icon, label, malformed } = kinds[type];
  const faults: Partial<Record<ContactVerdict, TextKey>> = { malformed, unreadable: 'COMMON.ERROR_LOADING' };
  const content = () => {
    if (isLoading) return <Skeleton width={160} height={20} rounded />;
    if (verdict === 'good') return <Text color="GRAY_DARK">{value}</Text>;
    return (
      <View style={styles.fault}>
        <Text color="GRAY_TEXT" wrap>
          {t(faults[verdict] ?? missing[type])}
        </Text>
        <Icon name="warning-outlined" size={16} color={colors.ORANGE_WARNING} />
      </View>
    );
  };
  return (
    <Together style={styles.row}>
      <ThemedIcon name={icon} size={16} />
      <View style={styles.lines}>
        <Text weight={600} bold color="GRAY_DARK">
          {t(label)}
        </Text>
        {content()}
      </View>
    </Together>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 2 },
  fault: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
