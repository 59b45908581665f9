import type { ReactNode } from 'react';
import {
  Keyboard,
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useTheme, type ThemeColor } from '../theme';
import { useWholeName } from './About';
import Icon, { type IconName } from './Icon';
import { normalize } from './normalize';
import { Spinner } from './Spinner';
import { fontFamily, Text, wordsOf } from './Text';
import { TouchReach } from './TouchReach';
import { useDebouncedCallback } from './useDebouncedCallback';

const variations = {
  default: ['BUTTON_PRIMARY', 'BUTTON_PRIMARY_BORDER'],
  orange: ['ORANGE', 'BUTTON_ORANGE_BORDER'],
  red: ['RED_ICON', 'BUTTON_RED_BORDER'],
  white: ['WHITE', 'PRIMARY_CONTRAST'],
  green: ['GREEN_MAIN', 'GREEN_MAIN'],
  company: ['COMPANY_COLOR', null],
} satisfies Record<string, [ThemeColor, ThemeColor | null]>;

export type ButtonVariation = keyof typeof variations;

export interface ButtonProps extends Omit<PressableProps, 'onPress' | 'style' | 'children' | 'disabled'> {
  mode?: 'contained' | 'outlined' | 'text';
  onPress?: () => void;
  /** The label. */
  children?: ReactNode;
  /** What phones read out in place of the label. */
  spoken?: string;
  variation?: ButtonVariation;
  color?: string;
  icon?: IconName;
  iconSize?: number;
  iconColor?: string;
  /** The icon stands before the label. */
  iconLeft?: boolean;
  uppercase?: boolean;
  /** Takes no more room than its label needs. */
  compact?: boolean;
  /** The edge at which a text button stands: its label begins or ends in line with what stands above and below. */
  edge?: 'left' | 'right';
  labelStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  loading?: boolean;
  /** Milliseconds after a press in which further presses do nothing. */
  debounceOnPressTime?: number;
  hideKeyboardWhenPressed?: boolean;
}

export function Button({
  mode = 'text',
  onPress,
  children,
  spoken,
  variation = 'default',
  color,
  icon,
  iconSize = 22,
  iconColor,
  iconLeft = false,
  uppercase = false,
  compact = false,
  edge,
  labelStyle,
  contentStyle,
  style,
  disabled = false,
  loading = false,
  debounceOnPressTime = 0,
  hideKeyboardWhenPressed = false,
  ...others
}: ButtonProps) {
  const { colors } = useTheme();
  const [ownColor, ownOutline] = variations[variation];
  const filled = mode === 'contained';
  const buttonColor = color ?? colors[ownColor];
  const outline = disabled ? colors.disabled : ownOutline ? colors[ownOutline] : buttonColor;
  const labelColor = disabled ? colors.GRAY_TRANSPARENT : filled ? colors.WHITE : buttonColor;
  const glyphColor = disabled ? colors.GRAY_TRANSPARENT : (iconColor ?? (filled ? colors.WHITE : colors[ownColor]));

  const wholeName = useWholeName(spoken ?? wordsOf(children));
  const pressOnce = useDebouncedCallback(() => onPress?.(), debounceOnPressTime);
  const press = () => {
    if (debounceOnPressTime > 0) return pressOnce();
    if (hideKeyboardWhenPressed) Keyboard.dismiss();
    onPress?.();
  };

  return (
    <Pressable
      role="button"
      aria-label={wholeName ?? spoken}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={press}
      style={({ pressed }) => [
        styles.button,
        !compact && styles.wide,
        edge && styles[edge],
        { borderWidth: mode === 'outlined' ? 1 : 0, borderColor: outline },
        filled && { backgroundColor: disabled ? colors.GRAY_DISABLED : buttonColor },
        pressed && styles.pressed,
        style,
      ]}
      {...others}
    >
      <TouchReach />
      <View
        style={[
          styles.content,
          mode === 'text' ? styles.tight : styles.roomy,
          // In a column the button is as wide as the column. `iconAfter` reverses the row: its start is on the right.
          edge && { justifyContent: (edge === 'left') === iconLeft ? 'flex-start' : 'flex-end' },
          !iconLeft && [styles.iconAfter, contentStyle],
        ]}
      >
        {loading ? (
          <Spinner label="" size={18} color={labelColor} />
        ) : (
          icon && <Icon name={icon} size={iconSize} color={glyphColor} />
        )}
        <Text
          spoken={spoken}
          style={[
            styles.label,
            { color: labelColor },
            edge && { textAlign: edge },
            uppercase && styles.uppercase,
            labelStyle,
            styles.spaced,
          ]}
        >
          {children}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // With large letters a label wraps instead of leaving its row. One line has round ends, two keep clear of the corners.
  button: { minHeight: 42, maxWidth: '100%', justifyContent: 'center', borderRadius: 26 },
  wide: { minWidth: 64 },
  pressed: { opacity: 0.7 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 4 },
  iconAfter: { flexDirection: 'row-reverse', minHeight: 40 },
  tight: { paddingHorizontal: 8 },
  left: { marginLeft: -8 },
  right: { marginRight: -8 },
  roomy: { paddingHorizontal: 16 },
  label: { fontFamily: fontFamily(600), fontSize: normalize(16), textAlign: 'center', flexShrink: 1 },
  uppercase: { textTransform: 'uppercase' },
  spaced: { letterSpacing: 0.46 },
});
