import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, Text } from '@/design-system';

interface Props {
  onRetry: () => void;
  /** A way out for a member whom another try does not help. */
  onSignOut?: () => void;
}

/** In place of a screen, or of the whole app, that could not be loaded. */
export function LoadFailed({ onRetry, onSignOut }: Props) {
  return (
    <View style={styles.page}>
      <Text center bold size={20} role="heading">
        {t('COMPONENTS.FEEDBACK_REQUEST_ERROR.TITLE')}
      </Text>
      <Text center size={16}>
        {t('COMPONENTS.FEEDBACK_REQUEST_ERROR.DESCRIPTION')}
      </Text>
      <View style={styles.ways}>
        <Button mode="contained" onPress={onRetry}>
          {t('COMPONENTS.FEEDBACK_REQUEST_ERROR.BUTTON')}
        </Button>
        {onSignOut ? <Button onPress={onSignOut}>{t('ACCOUNT_OPTIONS.SIGN_OUT')}</Button> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 24, gap: 8, backgroundColor: '#FFFFFF' },
  ways: { marginTop: 16, gap: 8 },
});
