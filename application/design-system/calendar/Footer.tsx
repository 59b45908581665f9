import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import { Button } from '../foundation/Button';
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
    <View style={[styles.row, { backgroundColor: colors.WHITE }]}>
      <Button mode="text" style={styles.share} onPress={onPressCancel} disabled={loading}>
        {t('COMMON.CANCEL')}
      </Button>
      <Button
        mode="contained"
        icon="success"
        style={styles.share}
        onPress={onPressConfirm}
        disabled={disabled || loading}
      >
        {t('COMMON.CONFIRM')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  share: { flex: 1, marginRight: 4 },
});
