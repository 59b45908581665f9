import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, FeedbackRequestError } from '@/design-system';

interface Props {
  onRetry: () => void;
  /** Lets a member sign out if trying again doesn't help. */
  onSignOut?: () => void;
}

/** Shown in place of a screen, or of the whole app, whose code could not be loaded. */
export function LoadFailed({ onRetry, onSignOut }: Props) {
  return (
    <View style={styles.page}>
      <FeedbackRequestError noMarginTop onRetry={onRetry} />
      {onSignOut ? (
        <Button style={styles.signOut} onPress={onSignOut}>
          {t('ACCOUNT_OPTIONS.SIGN_OUT')}
        </Button>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: '#FFFFFF' },
  signOut: { alignSelf: 'center' },
});
