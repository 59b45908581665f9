import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, Checkbox, Icon, Text, useTheme, type IconName } from '@/design-system';

/** One of the conditions that members read before a flow. */
export function Term({ icon, children }: { icon: IconName; children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={styles.term}>
      <Icon name={icon} size={24} color={colors.GRAY_PLACEHOLDER} />
      <Text size={16} style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

interface AgreementProps {
  onContinue: (isAgreed: boolean) => void;
  /** Called when the member ticks or unticks the box. With it, the button is disabled until the box is ticked. */
  onTick?: (isAgreed: boolean) => void;
}

/**
 * The box by which the member accepts the conditions, with the button that goes on. If the box isn't ticked, it shows
 * an error.
 */
export function Agreement({ onContinue, onTick }: AgreementProps) {
  const [isAgreed, setIsAgreed] = useState(false);
  const [isMissing, setIsMissing] = useState(false);
  return (
    <View style={styles.footer}>
      <Checkbox
        text={t('REIMBURSEMENT.READ_AND_AGREE_WITH_PROCESS_TERM')}
        textSize={16}
        isChecked={isAgreed}
        error={isMissing ? t('REIMBURSEMENT.VALIDATIONS.COMMON.FIELD_REQUIRED') : undefined}
        onPress={() => {
          setIsAgreed(!isAgreed);
          setIsMissing(false);
          onTick?.(!isAgreed);
        }}
      />
      <Button
        mode="contained"
        disabled={onTick !== undefined && !isAgreed}
        onPress={() => {
          setIsMissing(!isAgreed);
          onContinue(isAgreed);
        }}
      >
        {t('COMMON.CONTINUE')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 8 },
  term: { flexDirection: 'row', gap: 16 },
  text: { flex: 1 },
});
