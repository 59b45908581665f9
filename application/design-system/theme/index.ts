export { colors } from './colors';
export { default as defaultCompanyColors, ORBELLE, VELMIRIA, ZANTORA, type CompanyColors } from './companyColors';
export { createStyles, DynamicThemeProvider, useTheme } from './DynamicThemeProvider';
export { buildPaperTheme, buildStyledTheme, type Theme, type ThemeColor, type ThemeColors } from './themes';
export { getColorsForVariant, useThemeStore, type ThemeVariant } from './themeStore';
