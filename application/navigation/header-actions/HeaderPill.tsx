import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/design-system';

interface HeaderPillProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** A translucent button on the coloured header. */
export function HeaderPill({ style, ...others }: HeaderPillProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.pill, { backgroundColor: colors.WHITE_20 }, pressed && styles.pressed, style]}
      {...others}
    />
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 8, borderRadius: 24 },
  pressed: { opacity: 0.7 },
});
