/*
 * Wraps the platform's Switch in themed colours and adds a press area behind it for touches that
 * just miss. Both report through the same onValueChange, and the caller owns the value: a press
 * only asks for a change. A theme names colour keys for the on and off states, which are looked up
 * in the current colours at render.
 */
import { Platform, Pressable, StyleSheet, Switch, View, type SwitchProps } from 'react-native';

import { TouchReach } from '../foundation/TouchReach';
import { useTheme, type ThemeColor } from '../theme';

interface Pair {
  active: ThemeColor;
  /**
   * Means switched off here, not barred from use.
   */
  disabled: ThemeColor;
}

export const SwitchThemes = {
  primary: {
    thumbColor: { active: 'PRIMARY', disabled: 'WHITE' },
    trackColor: { active: 'PRIMARY_30P', disabled: 'GRAY_TRANSPARENT' },
    iosBackground: { active: 'PRIMARY_30P', disabled: 'WHITE_30' },
  },
  dark: {
    thumbColor: { active: 'GREEN_DARK_SUCCESS', disabled: 'WHITE' },
    trackColor: { active: 'GREEN_DARK_SUCCESS_50', disabled: 'WHITE_30' },
    iosBackground: { active: 'GREEN_DARK_SUCCESS_50', disabled: 'WHITE_30' },
  },
  light: {
    thumbColor: { active: 'GREEN_MAIN', disabled: 'WHITE' },
    trackColor: { active: 'GREEN_DARK_SUCCESS_50', disabled: 'GRAY_TRANSPARENT' },
    iosBackground: { active: 'GREEN_DARK_SUCCESS_50', disabled: 'GRAY_TRANSPARENT' },
  },
} satisfies Record<string, Record<'thumbColor' | 'trackColor' | 'iosBackground', Pair>>;

export interface SwitchButtonProps extends SwitchProps {
  theme?: keyof typeof SwitchThemes;
  /** What the switch is for, for screen readers. */
  label: string;
}

/**
 * Remaining props are spread last onto the Switch, so a caller's style or trackColor replaces the
 * one chosen here. Among them, disabled is also read for the area behind, so that both stop
 * together.
 */
export function SwitchButton({ value = false, onValueChange, theme = 'dark', label, ...others }: SwitchButtonProps) {
  const { colors } = useTheme();
  const state = value ? 'active' : 'disabled';
  const { thumbColor, trackColor, iosBackground } = SwitchThemes[theme];
  // On iOS the track's own colours are made transparent and the background colour shows the state
  // instead; elsewhere the track colours do.
  const ios = Platform.OS === 'ios';
  const track = { true: colors[trackColor.active], false: colors[trackColor.disabled] };
  return (
    <View>
      {/* behind the switch: what a finger hits just beside it */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={others.disabled}
        onPress={() => onValueChange?.(!value)}
        style={StyleSheet.absoluteFill}
      >
        <TouchReach />
      </Pressable>
      <Switch
        aria-label={label}
        value={value}
        onValueChange={onValueChange}
        thumbColor={colors[thumbColor[state]]}
        ios_backgroundColor={colors[iosBackground[state]]}
        trackColor={ios ? { true: 'transparent', false: 'transparent' } : track}
        style={ios && { transform: [{ scaleX: 0.8 }, { scaleY: 0.8 }] }}
        // The browser paints a switch that is on in a colour of its own.
        {...(Platform.OS === 'web' && { activeThumbColor: colors[thumbColor.active] })}
        {...others}
      />
    </View>
  );
}
