import { createContext, useContext, useMemo, type ReactNode } from 'react';
import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';

import defaultColors from './companyColors';
import { buildPaperTheme, type Theme, type ThemeColors } from './themes';
import { useThemeStore } from './themeStore';

export const ThemeContext = createContext(buildPaperTheme(defaultColors));

/** Gives the whole app the colours of the member's plan line. */
export function DynamicThemeProvider({ children }: { children: ReactNode }) {
  const companyColors = useThemeStore((state) => state.companyColors);
  const theme = useMemo(() => buildPaperTheme(companyColors), [companyColors]);
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

export const useTheme = (): Theme => useContext(ThemeContext);

type AnyStyles = Record<string, ViewStyle | TextStyle | ImageStyle>;

/**
 * Styles with colours of the theme, worked out once for each theme:
 * `const useStyles = createStyles((colors) => ({ box: { backgroundColor: colors.WHITE } }));`
 */
export function createStyles<Styles extends AnyStyles>(make: (colors: ThemeColors) => Styles & AnyStyles) {
  const made = new WeakMap<Theme, Styles>();
  return function useStyles(): Styles {
    const theme = useTheme();
    const styles = made.get(theme) ?? StyleSheet.create<Styles>(make(theme.colors));
    made.set(theme, styles);
    return styles;
  };
}
