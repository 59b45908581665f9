import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import { useLargeLetters } from '../foundation/useLargeLetters';
import { IconButton } from '../foundation/IconButton';
import { Text } from '../foundation/Text';
import { useTheme } from '../theme';
import { DAY_INITIALS, monthAndYear } from './locale';
import './texts';

type ChangeMonthWithArrowsProps = {
  monthDate: Date;
  addMonth: () => void;
  subMonth: () => void;
  size?: 'default' | 'small';
};

/** The shown month with its arrows, and the days of the week. */
export function ChangeMonthWithArrows({ monthDate, addMonth, subMonth, size = 'default' }: ChangeMonthWithArrowsProps) {
  const { colors } = useTheme();
  const largeLetters = useLargeLetters();
  const arrow = { borderless: true, color: colors.GRAY_DARK };
  return (
    <>
      <View style={styles.row}>
        <Text aria-live="polite" bold weight={600} size={size === 'small' ? 16 : 18} color="GRAY_DARK" wrap>
          {monthAndYear(monthDate)}
        </Text>
        <View style={styles.arrows}>
          <IconButton {...arrow} label={t('CALENDAR.PREVIOUS_MONTH')} icon="chevron-left-outlined" onPress={subMonth} />
          <IconButton {...arrow} label={t('CALENDAR.NEXT_MONTH')} icon="chevron-right-outlined" onPress={addMonth} />
        </View>
      </View>
      {/* each day says its weekday itself */}
      <View aria-hidden style={styles.row}>
        {DAY_INITIALS.map((initials) => (
          <Text key={initials} center size={16} color="GRAY_DARK" style={styles.weekday}>
            {largeLetters ? initials[0] : initials}
          </Text>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 16 },
  arrows: { flexDirection: 'row', gap: 24, marginHorizontal: 12 },
  weekday: { flex: 1 },
});
