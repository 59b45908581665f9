import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Link } from '../feedback/Link';
import Icon, { type IconName } from '../foundation/Icon';
import { Text } from '../foundation/Text';
import { useAnnouncement } from '../foundation/useAnnouncement';
import { NoticeButton, type NoticeButtonProps } from '../foundation/WarningAlert';
import { useTheme, type ThemeColor } from '../theme';

const kinds = {
  info: ['info-outlined', 'PRIMARY_50', 'PRIMARY_100', 'SHADES_LIGHT_10'],
  errored: ['error-outline', 'RED_MID', 'RED_ERROR_TEXT', 'RED_LIGHT'],
  success: ['success-date', 'GREEN_MAIN', 'GREEN_DARK', 'GREEN_BACKGROUND'],
  warning: ['warning-outlined', 'ORANGE_40', 'ORANGE_60', 'ORANGE_LIGHT_10'],
} satisfies Record<string, [IconName, ThemeColor, ThemeColor, ThemeColor]>;

export interface AlertProps extends ViewProps {
  type?: keyof typeof kinds;
  text?: ReactNode;
  textColor?: string;
  textSize?: number;
  bold?: boolean;
  customIcon?: IconName;
  customIconColor?: string;
  customIconSize?: number;
  iconRight?: boolean;
  removeMarginTop?: boolean;
  textLink?: { text: string; onPress: () => void };
  button?: NoticeButtonProps;
  children?: ReactNode;
}

/** A message inside a screen. */
export function Alert({
  type = 'info',
  text,
  textColor,
  textSize = 16,
  bold = false,
  customIcon,
  customIconColor,
  customIconSize = 22,
  iconRight = false,
  removeMarginTop = false,
  textLink,
  button,
  children,
  style,
  ...others
}: AlertProps) {
  const { colors } = useTheme();
  useAnnouncement(others.role === 'alert' && typeof text === 'string' ? text : undefined);
  const [glyph, glyphColor, ownTextColor, background] = kinds[type];
  const icon = (
    <View style={styles.icon}>
      <Icon name={customIcon ?? glyph} size={customIconSize} color={customIconColor ?? colors[glyphColor]} />
    </View>
  );
  const color = textColor ?? colors[ownTextColor];
  return (
    <View
      style={[
        styles.box,
        { backgroundColor: colors[background], marginTop: removeMarginTop ? 0 : 8 },
        style ?? { alignItems: children ? 'stretch' : 'flex-start' },
      ]}
      {...others}
    >
      {!iconRight && icon}
      <View style={[styles.content, iconRight && styles.contentFirst]}>
        <Text size={textSize} weight={bold ? 600 : 400} customColor={color} style={children ? styles.above : undefined}>
          {text}
        </Text>
        {children}
        {textLink && (
          <Link
            size={textSize}
            customColor={color}
            textDecoration="underline"
            containerStyles={styles.link}
            onPress={textLink.onPress}
          >
            {textLink.text}
          </Link>
        )}
        {button && <NoticeButton {...button} />}
      </View>
      {iconRight && icon}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', borderRadius: 8, paddingVertical: 14 },
  icon: { marginHorizontal: 14 },
  content: { flex: 1, paddingRight: 14 },
  contentFirst: { paddingLeft: 14 },
  above: { marginBottom: 8 },
  link: { alignSelf: 'flex-start', marginTop: 8 },
});
