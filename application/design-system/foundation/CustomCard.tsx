import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { useTheme, type ThemeColor, type ThemeColors } from '../theme';
import { About } from './About';
import { Text, type TextProps } from './Text';
import { PressedWhole } from './Together';

export const CardType = { primary: 0, secondary: 1, tertiary: 2 } as const;
export type CardType = (typeof CardType)[keyof typeof CardType];

export const billingColorsEnum = {
  green: 'green',
  orange: 'orange',
  primary: 'primary',
  red: 'red',
  secondary: 'secondary',
  tertiary: 'tertiary',
} as const;

/** The colour of a status, for `borderColor`. */
export const mappedBillingColors = {
  green: 'GREEN_MAIN',
  orange: 'ORANGE_LIGHT',
  primary: 'PRIMARY',
  red: 'RED_MID',
  secondary: 'PRIMARY_60',
  tertiary: 'PRIMARY_50',
} as const satisfies Record<keyof typeof billingColorsEnum, ThemeColor>;

export interface CustomCardProps extends Omit<PressableProps, 'children' | 'style' | 'onPress'> {
  onClick?: () => void;
  /** The same as `onClick`. */
  onPress?: () => void;
  /** Only what stands inside can be pressed. */
  restrictAllAreaClick?: boolean;
  /** What tells this card from others like it, for screen readers: its buttons say so after their own name. */
  about?: string;
  inactive?: boolean;
  children?: ReactNode;
  type?: CardType;
  hasTopBorder?: boolean;
  borderColor?: ThemeColor | (string & {});
  hasBottomRadius?: boolean;
  hideShadow?: boolean;
  marginBottom?: number;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
}

function CustomCard({
  onClick,
  onPress = onClick,
  restrictAllAreaClick,
  about,
  inactive,
  type = CardType.primary,
  hasTopBorder = false,
  borderColor,
  hasBottomRadius = true,
  hideShadow = true,
  marginBottom,
  activeOpacity = 0.2,
  style,
  ...others
}: CustomCardProps) {
  const { colors } = useTheme();
  const look: StyleProp<ViewStyle> = [
    styles.card,
    !hasBottomRadius && styles.squareBottom,
    type === CardType.primary && { backgroundColor: colors.WHITE },
    type === CardType.secondary && { backgroundColor: colors.GRAY_20, borderWidth: 1, borderColor: colors.GRAY_BORDER },
    type === CardType.tertiary && { backgroundColor: colors.PRIMARY, borderWidth: 1, borderColor: colors.GRAY_BORDER },
    !hideShadow && type !== CardType.secondary && styles.shadow,
    borders(colors, hasTopBorder, borderColor),
    { marginBottom },
    inactive && { backgroundColor: colors.GRAY_DISABLED },
    style,
  ];
  if (!onPress || restrictAllAreaClick || inactive) {
    const card = <View style={look} {...(others as ViewProps)} />;
    return about === undefined ? card : <About value={about}>{card}</About>;
  }
  return (
    <PressedWhole value={others.accessible !== false}>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [look, pressed && { opacity: activeOpacity }]}
        {...others}
      />
    </PressedWhole>
  );
}

function borders(colors: ThemeColors, stripe: boolean, name?: string): ViewStyle | undefined {
  const color = colors[name as ThemeColor];
  if (stripe) return { borderTopWidth: 4, borderColor: color ?? colors.PRIMARY };
  return color ? { borderWidth: 1, borderColor: color } : undefined;
}

function Title(props: TextProps) {
  return <Text size={18} weight={400} color="PRIMARY" {...props} />;
}

const box = (base: ViewStyle) =>
  function CardBox({ style, ...others }: ViewProps) {
    return <View style={[base, style]} {...others} />;
  };

CustomCard.Header = box({ gap: 8 });
CustomCard.Title = Title;
CustomCard.HeaderActions = box({ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' });
CustomCard.Content = box({ gap: 12 });

export default CustomCard;

const styles = StyleSheet.create({
  card: { borderRadius: 8, padding: 16 },
  squareBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  shadow: { boxShadow: '0 3px 1px rgba(0, 0, 0, 0.1)' },
});
