import { Platform, type TextStyle } from 'react-native';

import { colors } from './colors';
import type { CompanyColors } from './companyColors';

type Font = Required<Pick<TextStyle, 'fontFamily' | 'fontWeight'>>;

const onIos = Platform.OS === 'ios';
const fonts = {
  thin: { fontFamily: 'SourceSansPro-Light', fontWeight: onIos ? 'normal' : '300' },
  light: { fontFamily: 'SourceSansPro-Light', fontWeight: onIos ? 'normal' : '300' },
  regular: { fontFamily: 'SourceSansPro-Regular', fontWeight: onIos ? 'normal' : '400' },
  medium: { fontFamily: 'SourceSansPro-Bold', fontWeight: '600' },
} satisfies Record<string, Font>;

export const buildStyledTheme = (companyColors: CompanyColors) => ({
  title: 'dynamic',
  colors: { ...colors, ...companyColors },
});

/** The theme that components read: every named colour, and the colours named after their role. */
export const buildPaperTheme = (companyColors: CompanyColors) => ({
  title: 'light',
  fonts,
  colors: {
    primary: companyColors.PRIMARY,
    accent: colors.PRIMARY,
    backdrop: colors.GRAY_50,
    background: companyColors.PRIMARY_CONTRAST,
    surface: companyColors.PRIMARY_CONTRAST,
    disabled: colors.GRAY_DISABLED,
    error: colors.ORANGE_DARK,
    notification: colors.ORANGE_DARK,
    onSurface: colors.ORANGE_DARK,
    placeholder: colors.GRAY_PLACEHOLDER,
    text: colors.PRIMARY_TEXT,
    primaryDark: companyColors.PRIMARY_DARK,
    secondary: colors.ORANGE_LIGHT,
    PRIMARY_ALERT: companyColors.PRIMARY_100,
    PRIMARY_ICON_LIGHT: companyColors.PRIMARY_50,
    RED_BACKGROUND: colors.RED_LIGHT,
    RED_ICON: colors.RED_MID,
    RED_TEXT: colors.RED_DARK,
    ORANGE: colors.ORANGE_LIGHT,
    ORANGE_BACKGROUND: colors.ORANGE_30,
    ORANGE_WARNING: colors.ORANGE_60,
    GREEN_TEXT: colors.GREEN_DARK,
    BACKGROUND: colors.PRIMARY,
    BUTTON_PRIMARY: companyColors.PRIMARY,
    BUTTON_OUTLINE_BLUE: colors.PRIMARY,
    orange: colors.ORANGE_LIGHT,
    red: colors.RED_MID,
    green: colors.GREEN_DARK,
    yellow: colors.ORANGE_60,
    ...buildStyledTheme(companyColors).colors,
  },
});

export type Theme = ReturnType<typeof buildPaperTheme>;
export type ThemeColors = Theme['colors'];
/** The name of a colour of the theme, as in `<Text color="GRAY_DARK">`. */
export type ThemeColor = keyof ThemeColors;
