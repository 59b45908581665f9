import { Animated, Pressable, StyleSheet } from 'react-native';

import { useTheme } from '../theme';

type BackdropProps = {
  opacity?: Animated.Value | Animated.AnimatedInterpolation<number>;
  /** the overlay is on its way out: presses reach what it has dimmed */
  isLeaving?: boolean;
  onPress?: () => void;
};

/** Dims what lies under an overlay. Screen readers and the keyboard leave by the close button or Escape instead. */
export function Backdrop({ opacity, isLeaving, onPress }: BackdropProps) {
  const { colors } = useTheme();
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, { backgroundColor: colors.backdrop, opacity }, isLeaving && styles.leaving]}
    >
      <Pressable testID="backdrop" accessible={false} tabIndex={-1} onPress={onPress} style={styles.fill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, leaving: { pointerEvents: 'none' } });
