import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useWalkthrough } from '@/core/storage';
import { t } from '@/core/translations';

import { Button } from '../foundation/Button';
import { LeadText } from '../overlay/LeadText';
import { WalkthroughTooltip } from '../overlay/WalkthroughTooltip';

/** Tells once that the period can be changed: closed anywhere, the hint stays away everywhere. */
export function PeriodHint({ text, children }: { text: string; children: ReactNode }) {
  const { isShown, close } = useWalkthrough();
  return (
    <WalkthroughTooltip
      isVisible={isShown}
      placement="bottom"
      disableShadow
      contentStyle={styles.hint}
      onClose={close}
      content={
        <>
          <LeadText size={16} color="GRAY_DARK">
            {text}
          </LeadText>
          <Button onPress={close} style={styles.close}>
            {t('COMMON.UNDERSTOOD')}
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
