import { StyleSheet, View } from 'react-native';

import { MONTH_NAMES } from '@/core/utils';
import { Text, useTheme } from '@/design-system';

/** The day of an appointment as a tile: 15 over MAR. */
export function SquareDay({ date }: { date?: Date }) {
  const { colors } = useTheme();
  const isKnown = date !== undefined && !Number.isNaN(date.getTime());
  return (
    // The line beside it says the date in full.
    <View aria-hidden style={[styles.tile, { backgroundColor: colors.ICON_PRIMARY_BG }]}>
      <Text size={24} lineHeight={28} weight={700} color="PRIMARY" allowFontScaling={false}>
        {isKnown ? date.getDate() : ''}
      </Text>
      <Text size={12} lineHeight={16} weight={600} color="PRIMARY" allowFontScaling={false}>
        {isKnown ? MONTH_NAMES[date.getMonth()]?.slice(0, 3).toUpperCase() : ''}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { width: 56, height: 56, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
