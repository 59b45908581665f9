import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import { Button, LeadText, WalkthroughTooltip } from '@/design-system';

interface DocumentsHintProps {
  text: TextKey;
  isVisible: boolean;
  placement: 'top' | 'bottom';
  onClose: () => void;
  children: ReactNode;
}

/** Points once at the way to a teleconsultation's documents. */
export function DocumentsHint({ text, onClose, children, ...bubble }: DocumentsHintProps) {
  return (
    <WalkthroughTooltip
      {...bubble}
      disableShadow
      staysOnTouch
      allowChildInteraction
      contentStyle={styles.hint}
      onClose={onClose}
      content={
        <>
          <LeadText color="GRAY_DARK">{t(text)}</LeadText>
          <Button onPress={onClose} style={styles.close}>
            {t('MY_SCHEDULE.TELEHEALTH_DOCUMENTS.BUTTON_TEXT')}
          </Button>
        </>
      }
    >
      {children}
    </WalkthroughTooltip>
  );
}

const styles = StyleSheet.create({
  hint: { borderRadius: 8, padding: 16, paddingBottom: 8 },
  close: { alignSelf: 'flex-end' },
});
