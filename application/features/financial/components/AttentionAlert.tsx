import { StyleSheet } from 'react-native';

import { t } from '@/core/translations';
import { About, Alert, Button, Text, useTheme } from '@/design-system';

interface AttentionAlertProps {
  text: string;
  /** Tells more. */
  onPress?: () => void;
}

export function AttentionAlert({ text, onPress }: AttentionAlertProps) {
  const { colors } = useTheme();
  return (
    <Alert
      type="warning"
      removeMarginTop
      textColor={colors.ORANGE_LOW}
      text={
        <>
          <Text bold>{t('MY_FINANCIAL.ATTENTION')}</Text> {text}
        </>
      }
    >
      {onPress && (
        <About value={text}>
          <Button compact edge="right" onPress={onPress} style={styles.more}>
            {t('START.KNOW_MORE')}
          </Button>
        </About>
      )}
    </Alert>
  );
}

const styles = StyleSheet.create({ more: { alignSelf: 'flex-end', marginBottom: -8 } });
