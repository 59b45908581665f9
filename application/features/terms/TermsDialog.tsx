import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, Modal, Text, useTheme } from '@/design-system';

import { TermsText } from './TermsText';

export interface TermsDialogProps {
  visible: boolean;
  onDismiss: () => void;
  onAgree: () => void;
}

/** The terms of use in full, to agree to. */
export function TermsDialog({ visible, onDismiss, onAgree }: TermsDialogProps) {
  const { colors } = useTheme();
  return (
    <Modal
      visible={visible}
      title={t('COMPONENTS.TERMS_MODAL.TERMS_AND_CONDITIONS_USE')}
      onDismiss={onDismiss}
      footer={
        <Button mode="contained" onPress={onAgree}>
          {t('COMPONENTS.TERMS_MODAL.READ_AND_AGREE')}
        </Button>
      }
    >
      <View style={[styles.panel, { backgroundColor: colors.GRAY_10 }]}>
        <TermsText
          size={16}
          lineHeight={24}
          components={{ 1: <Text bold />, 2: <Text color="PRIMARY" textDecoration="underline" /> }}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ panel: { gap: 24, padding: 16 } });
