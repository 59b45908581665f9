import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button } from '@/design-system';

interface DocumentButtonsProps {
  onSave: () => void;
  onShare?: () => void;
  isSaving: boolean;
  isSharing: boolean;
}

/** Below a screen whose paper can be had as a PDF. */
export function DocumentButtons({ onSave, onShare, isSaving, isSharing }: DocumentButtonsProps) {
  return (
    <View style={styles.buttons}>
      <Button mode="outlined" icon="download" loading={isSaving} onPress={onSave} style={styles.button}>
        {t('MY_FINANCIAL.DOWNLOAD_PDF')}
      </Button>
      {onShare && (
        <Button mode="outlined" icon="access-phone" loading={isSharing} onPress={onShare} style={styles.button}>
          {t('COMMON.SHARE')}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: { flexGrow: 1 },
});
