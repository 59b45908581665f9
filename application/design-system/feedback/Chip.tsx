import {
  Text,
  View,
  type StyleProp,
  type TextProps,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { fontFamily } from '../foundation/Text';
import { useTheme, type ThemeColor } from '../theme';

const backgrounds = {
  primary: 'CHIP_PRIMARY',
  info: 'CHIP_INFO',
  success: 'CHIP_SUCCESS',
  warning: 'CHIP_WARNING',
  error: 'CHIP_ERROR',
  disabled: 'CHIP_DISABLED',
} satisfies Record<string, ThemeColor>;

export type ChipTheme = keyof typeof backgrounds;

export type ChipProps = ViewProps & {
  chipTheme?: ChipTheme | null;
  size?: 'default' | 'small';
  labelStyles?: StyleProp<TextStyle>;
  labelProps?: TextProps;
  conatinerStyles?: StyleProp<ViewStyle>;
};

/** The rounded label for the state of something. */
export function Chip({
  children,
  chipTheme = 'success',
  size = 'default',
  labelStyles,
  labelProps,
  conatinerStyles,
  ...others
}: ChipProps) {
  const { colors } = useTheme();
  const background = chipTheme && Object.hasOwn(backgrounds, chipTheme) ? colors[backgrounds[chipTheme]] : undefined;
  return (
    <View
      style={[
        { paddingVertical: 5, paddingHorizontal: 10, borderRadius: 16, backgroundColor: background },
        conatinerStyles,
      ]}
      {...others}
    >
      <Text
        style={[
          { fontFamily: fontFamily(), fontSize: size === 'small' ? 13 : 14, color: colors.CHIP_TEXT },
          labelStyles,
        ]}
        {...labelProps}
      >
        {children}
      </Text>
    </View>
  );
}
