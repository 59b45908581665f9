import { StyleSheet, View } from 'react-native';

import { keyValue } from '@/core/platform/keyValue';
import { t, Trans } from '@/core/translations';
import { Button, Modal, Text, useTheme } from '@/design-system';

import { TermsStorage } from '../names';

interface TermsModalProps {
  visible: boolean;
  onDismiss?: () => void;
  onAcceptTerms?: () => void;
  /** Forgets what waits for the terms to be accepted. */
  resetFormData?: () => void;
}

/** The terms of use in full. Whoever agrees is not asked again on this phone. */
export function TermsModal({ visible, onDismiss, onAcceptTerms, resetFormData }: TermsModalProps) {
  const { colors } = useTheme();
  const accept = async () => {
    await keyValue.setItem(TermsStorage, 'true');
    onAcceptTerms?.();
    onDismiss?.();
  };
  const dismiss = () => {
    resetFormData?.();
    onDismiss?.();
  };
  return (
    <Modal
      visible={visible}
      title={t('COMPONENTS.TERMS_MODAL.TERMS_AND_CONDITIONS_USE')}
      onDismiss={dismiss}
      footer={
        <Button mode="contained" onPress={() => void accept()}>
          {t('COMPONENTS.TERMS_MODAL.READ_AND_AGREE')}
        </Button>
      }
    >
      <View style={[styles.panel, { backgroundColor: colors.GRAY_10 }]}>
        <Text size={16} lineHeight={24}>
          <Trans
            i18nKey="COMPONENTS.TERMS_MODAL.TERMS_BASE"
            shouldUnescape
            components={{ 1: <Text bold />, 2: <Text color="PRIMARY" textDecoration="underline" /> }}
          />
        </Text>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ panel: { padding: 16 } });
