import { t } from '@/core/translations';
import { useTheme, WarningAlert } from '@/design-system';

/** Why a member whom the sign-in refused twice is here. */
export function WrongTwiceWarning() {
  const { colors } = useTheme();
  return (
    <WarningAlert
      type="warning"
      noMarginTop
      title={t('COMMON.ENTERED_PASSWORD_WRONG_TWO_TIMES')}
      titleColor={colors.ORANGE_LOW}
      description={t('COMMON.RECOVER_PASSWORD_ALERT')}
      descriptionColor={colors.ORANGE_LOW}
    />
  );
}
