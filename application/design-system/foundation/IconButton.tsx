import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '../theme';
import { useWholeName } from './About';
import Icon, { type IconName } from './Icon';
import { TouchReach } from './TouchReach';

export interface IconButtonProps extends Omit<PressableProps, 'children' | 'style'> {
  /** What the button does, for screen readers. */
  label: string;
  icon: IconName;
  size?: number;
  color?: string;
  /** No room around the glyph; a finger still finds 44 points. */
  borderless?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A round button that shows a glyph only. */
export function IconButton({
  label,
  icon,
  size = 24,
  color,
  borderless = false,
  style,
  disabled,
  ...others
}: IconButtonProps) {
  const { colors } = useTheme();
  const wholeName = useWholeName(label);
  const drawn = borderless ? size : size + 20;
  return (
    <Pressable
      role="button"
      aria-label={wholeName ?? label}
      disabled={disabled}
      style={({ pressed }) => [styles.button, { width: drawn, height: drawn }, pressed && styles.pressed, style]}
      {...others}
    >
      <TouchReach />
      <Icon name={icon} size={size} color={disabled ? colors.GRAY_DISABLED_ICON : (color ?? colors.text)} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: 50 },
  pressed: { opacity: 0.5 },
});
