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
  // As far above the border as below it, so that the text stands in the border's middle at every letter size.
  label: {
    position: 'absolute',
    top: -24,
    left: 8,
    height: 48,
    maxWidth: '90%',
    paddingHorizontal: 4,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  // Opens the border behind the label.
  gap: { position: 'absolute', top: 24, left: 0, right: 0, height: 2 },
  text: { flexShrink: 0 },
});
