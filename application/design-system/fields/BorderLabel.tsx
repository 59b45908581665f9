import { StyleSheet, View, type ColorValue } from 'react-native';

import { Text } from '../foundation/Text';

type BorderLabelProps = { label: string; color: string; background?: ColorValue };

/** The small label that stands in the upper border of a field, on the field's background. */
export function BorderLabel({ label, color, background }: BorderLabelProps) {
  return (
    <View style={styles.label}>
      <View style={[styles.gap, { backgroundColor: background }]} />
      <Text aria-hidden numberOfLines={1} size={12} customColor={color} style={styles.text}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // without height of its own, it stays in the middle of the border at every letter size
  label: {
    position: 'absolute',
    top: 0,
    left: 8,
    height: 0,
    maxWidth: '90%',
    paddingHorizontal: 4,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  // opens the border behind the label
  gap: { position: 'absolute', top: 0, left: 0, right: 0, height: 2 },
  text: { flexShrink: 0 },
});
