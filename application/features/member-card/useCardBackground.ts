import { useTheme, useThemeStore } from '@/design-system';

/** What member cards lie on: the colour of the member's plan line. */
export function useCardBackground(): string {
  const { colors } = useTheme();
  const hasPlanLine = useThemeStore(({ themeVariant }) => themeVariant !== 'default');
  return hasPlanLine ? colors.BACKGROUND_USER_CARD : colors.COMPANY_COLOR || colors.PRIMARY;
}
