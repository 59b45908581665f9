import { StyleSheet, View, type ViewProps } from 'react-native';

import Icon, { type IconName } from '../foundation/Icon';
import { useTheme, type ThemeColor } from '../theme';

export const iconColorsEnum = {
  disabled: 'disabled',
  green: 'green',
  orange: 'orange',
  primary: 'primary',
  red: 'red',
  secondary: 'secondary',
  tertiary: 'tertiary',
} as const;
export type IconColors = keyof typeof iconColorsEnum;

/** The glyph's colour in each style. */
export const mappedIconColors: Record<IconColors, ThemeColor> = {
  disabled: 'GRAY_ICON',
  green: 'GREEN_MAIN',
  orange: 'ORANGE_LIGHT',
  primary: 'PRIMARY',
  red: 'RED_MID',
  secondary: 'PRIMARY_60',
  tertiary: 'PRIMARY_60',
};

/** The circle's colour in each style. */
export const mappedIconBGColors: Record<IconColors, ThemeColor> = {
  disabled: 'GRAY_LIGHT_BG',
  green: 'ICON_GREEN_BG',
  orange: 'ICON_ORANGE_BG',
  primary: 'ICON_PRIMARY_BG',
  red: 'ICON_DANGER_BG',
  secondary: 'ICON_SECONDARY_BG',
  tertiary: 'ICON_SECONDARY_BG',
};

export interface ThemedIconProps extends ViewProps {
  name: IconName;
  /** The circle is twice this and 8 wide. */
  size?: number;
  iconSize?: number;
  customDimensions?: { width: number; height: number };
  themeStyle?: IconColors;
}

export function ThemedIcon({
  name,
  size = 24,
  iconSize = 20,
  customDimensions,
  themeStyle = 'primary',
  style,
  ...others
}: ThemedIconProps) {
  const { colors } = useTheme();
  const side = size * 2 + 8;
  const circle = { width: side, height: side, borderRadius: side, ...customDimensions };
  const background = colors[mappedIconBGColors[themeStyle]] ?? colors.PRIMARY;
  return (
    <View style={[styles.circle, circle, { backgroundColor: background }, style]} {...others}>
      <Icon
        name={name}
        size={iconSize}
        color={colors[mappedIconColors[themeStyle]] ?? colors.PRIMARY}
        style={styles.glyph}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  glyph: { marginLeft: 1 },
});
