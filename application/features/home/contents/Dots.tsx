/*
 * Draws a row of small dots, one per page, with the current page in the primary colour, and
 * reports the position of a pressed dot to its parent. It keeps no state: the index comes from
 * outside and counts from 0.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '@/design-system';

interface DotsProps {
  count: number;
  index: number;
  onDotPress: (index: number) => void;
}

/** Where a carousel stands. Screen readers have its arrows. */
export function Dots({ count, index, onDotPress }: DotsProps) {
  const { colors } = useTheme();
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({ length: count }, (_, position) => (
        <Pressable key={position} tabIndex={-1} onPress={() => onDotPress(position)} style={styles.reach}>
          <View style={[styles.dot, { backgroundColor: position === index ? colors.PRIMARY : colors.GRAY_BORDER }]} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  reach: { paddingHorizontal: 2, paddingVertical: 16 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
