import { View, type ViewProps } from 'react-native';

import Icon, { type IconName } from '../foundation/Icon';
import { useTheme, type ThemeColor } from '../theme';

const looks = {
  info: ['info-outlined', 'PRIMARY_60', 'PRIMARY_INFO_SHADES'],
  'info-filled': ['info-filled', 'PRIMARY_60', 'PRIMARY_INFO_SHADES'],
  errored: ['error-outline', 'RED_ICON', 'RED_LIGHT'],
  success: ['check-circle-outline-filled', 'GREEN_TEXT', 'GREEN_LIGHT'],
  warning: ['warning-outlined', 'ORANGE_WARNING', 'ORANGE_30'],
  disable: ['inbox-filled', 'GRAY_DISABLED_ICON', 'GRAY_DISABLED'],
  notFound: ['receipt-long-filled', 'PRIMARY_60', 'PRIMARY_INFO_SHADES'],
  expired: ['perm-device-information-filled', 'PRIMARY_60', 'PRIMARY_INFO_SHADES'],
  wait: ['pizza-chart', 'PRIMARY_60', 'PRIMARY_INFO_SHADES'],
  confirm: ['help-outline-filled', 'PRIMARY', 'PRIMARY_INFO_SHADES'],
  'subscription-digital-boleto': ['receipt-long-filled', 'primary', 'PRIMARY_INFO_SHADES'],
  default: ['info-outlined', 'primary', 'PRIMARY_DARK_TRANSPARENT'],
} satisfies Record<string, [IconName, ThemeColor, ThemeColor]>;

export type DialogIconType = keyof typeof looks;

const sizes = { medium: { circle: 80, glyph: 48 }, small: { circle: 40, glyph: 22 } };
const sizeOf = (size: string) =>
  size === 'medium' || size === 'small' ? sizes[size] : { circle: undefined, glyph: sizes.small.glyph };

export type DialogIconProps = {
  type?: DialogIconType | (string & {});
  /** replaces the glyph of the type */
  icon?: IconName;
  size?: 'small' | 'medium' | (string & {});
  /** a ring in place of the filled circle */
  outlined?: boolean;
  customIconColor?: { bg?: string; color?: string };
};

/** The round status sign at the top of dialogs and result blocks. */
export function DialogIcon({ type, icon, size = 'medium', outlined = false, customIconColor }: DialogIconProps) {
  const { colors } = useTheme();
  const look = type && Object.hasOwn(looks, type) ? looks[type as DialogIconType] : undefined;
  const [glyph, glyphColor, background] = look ?? (['info-outlined', 'primary'] as const);
  return (
    <CustomView
      size={size}
      outlined={outlined}
      color={customIconColor?.bg ?? (background && colors[background])}
      borderColor={customIconColor?.bg ? undefined : background && colors[background]}
    >
      <Icon name={icon ?? glyph} size={sizeOf(size).glyph} color={customIconColor?.color ?? colors[glyphColor]} />
    </CustomView>
  );
}

export type CustomViewProps = ViewProps &
  Pick<DialogIconProps, 'size' | 'outlined'> & { color?: string; borderColor?: string };

/** The circle behind a status sign. */
export function CustomView({ size = 'medium', outlined, color, borderColor, style, ...others }: CustomViewProps) {
  const { circle } = sizeOf(size);
  const box = {
    alignItems: 'center',
    justifyContent: 'center',
    width: circle,
    height: circle,
    borderRadius: 50,
    backgroundColor: outlined ? 'transparent' : color,
    ...(outlined && { borderWidth: 4, borderColor: borderColor ?? 'transparent' }),
  } as const;
  return <View style={[box, style]} {...others} />;
}
