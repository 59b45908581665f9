import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View, type FlexStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useTheme, type ThemeColor } from '../theme';
import { Button } from './Button';
import Icon, { type IconName } from './Icon';
import { Text } from './Text';

type Look = [glyph: IconName, glyphColor: ThemeColor, boxColor: ThemeColor];

const looks = {
  info: ['info-outlined', 'PRIMARY_INFO', 'SHADES_LIGHT_10'],
  errored: ['error-outline', 'RED_ICON', 'RED_LIGHT'],
  success: ['check-circle-outline-filled', 'GREEN_TEXT', 'GREEN_LIGHT'],
  warning: ['warning-outlined', 'ORANGE_40', 'ORANGE_30'],
  disable: ['inbox-filled', 'GRAY_DISABLED_ICON', 'GRAY_DISABLED'],
  notFound: ['receipt-long-filled', 'PRIMARY_60', 'SHADES_LIGHT_10'],
  expired: ['perm-device-information-filled', 'PRIMARY_60', 'SHADES_LIGHT_10'],
  'subscription-digital-boleto': ['info-outlined', 'primary', 'WHITE'],
} satisfies Record<string, Look>;
const plainLook: Look = ['info-outlined', 'primary', 'SHADES_LIGHT_10'];

export type WarningAlertType = keyof typeof looks;

export interface NoticeButtonProps {
  label: string;
  icon?: IconName;
  onPress?: () => void;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

export interface WarningAlertProps {
  type?: WarningAlertType | (string & {});
  title?: ReactNode;
  titleColor?: string;
  description?: ReactNode;
  descriptionColor?: string;
  /** Stands after the description. */
  customDescription?: ReactElement | null;
  button?: NoticeButtonProps;
  iconName?: IconName;
  iconColor?: string;
  hasNoIcon?: boolean;
  noMarginTop?: boolean;
  radius?: number;
  /** One to four lengths from the top clockwise, as "4px 8px". */
  padding?: string;
  align?: FlexStyle['alignItems'];
}

export default function WarningAlert({
  type = '',
  title,
  titleColor,
  description,
  descriptionColor,
  customDescription,
  button,
  iconName,
  iconColor,
  hasNoIcon,
  noMarginTop = false,
  radius,
  padding = '16px',
  align = 'flex-start',
}: WarningAlertProps) {
  const { colors } = useTheme();
  const [glyph, glyphColor, boxColor] = Object.hasOwn(looks, type) ? looks[type as WarningAlertType] : plainLook;
  return (
    <View
      style={[
        styles.box,
        { backgroundColor: colors[boxColor], borderRadius: radius || 4, marginTop: noMarginTop ? 0 : 8 },
        paddings(padding),
      ]}
    >
      <View style={[styles.row, { alignItems: align }]}>
        {!hasNoIcon && (
          <Icon name={iconName ?? glyph} size={22} color={iconColor ?? colors[glyphColor]} style={styles.icon} />
        )}
        <View style={styles.texts}>
          {title ? (
            <Text size={16} lineHeight={24} weight={600} bold customColor={titleColor ?? colors.SHADES_LIGTH}>
              {title}
            </Text>
          ) : null}
          {description ? (
            <Text size={14} lineHeight={20} customColor={descriptionColor ?? colors.PRIMARY_ALERT}>
              {description}
            </Text>
          ) : null}
          {customDescription}
        </View>
      </View>
      {button && <NoticeButton {...button} />}
    </View>
  );
}

/** What can be done about a notice, at its lower right. */
export function NoticeButton({ label, isLoading, style, ...others }: NoticeButtonProps) {
  const { colors } = useTheme();
  return (
    <Button
      edge="right"
      iconSize={24}
      color={colors.BLUE_TEXT}
      iconColor={colors.BLUE_TEXT}
      loading={isLoading}
      style={[styles.button, style]}
      {...others}
    >
      {label}
    </Button>
  );
}

function paddings(text: string): ViewStyle {
  const [top = 0, right = top, bottom = top, left = right] = text.split(/\s+/).map(Number.parseFloat);
  return { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
}

const styles = StyleSheet.create({
  box: { width: '100%' },
  row: { flexDirection: 'row', width: '100%' },
  icon: { marginRight: 8 },
  texts: { flex: 1, gap: 4 },
  button: { alignSelf: 'flex-end', marginTop: 24 },
});
