import { t } from '@/core/translations';

import { ActionButton, ActionsRow } from '../overlay/Actions';
import { useTheme } from '../theme';

export type FooterProps = {
  onPressCancel?: () => void;
  onPressConfirm?: () => void;
  disabled?: boolean;
  loading?: boolean;
};

/** The buttons of a calendar's dialog. */
export function Footer({ onPressCancel, onPressConfirm, disabled = false, loading = false }: FooterProps) {
  const { colors } = useTheme();
  return (
    <ActionsRow gap={4} style={{ paddingRight: 4, backgroundColor: colors.WHITE }}>
      <ActionButton mode="text" onPress={onPressCancel} disabled={loading}>
        {t('COMMON.CANCEL')}
      </ActionButton>
      <ActionButton mode="contained" icon="success" onPress={onPressConfirm} disabled={disabled || loading}>
        {t('COMMON.CONFIRM')}
      </ActionButton>
    </ActionsRow>
  );
}
