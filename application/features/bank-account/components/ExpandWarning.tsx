import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t, Trans } from '@/core/translations';
import { Button, Icon, Text, useTheme } from '@/design-system';

export interface ExpandWarningProps {
  removeTitle?: boolean;
  /** Whether analytics isn't told when it is opened or closed. */
  isQuiet?: boolean;
}

/** Asks to look the account over, in one sentence or in full. */
export function ExpandWarning({ removeTitle = false, isQuiet = false }: ExpandWarningProps) {
  const { colors } = useTheme();
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <View style={[styles.box, { backgroundColor: colors.SHADES_LIGHT_10 }]}>
      <View style={styles.row}>
        <Icon name="info-outlined" size={22} color={colors.PRIMARY_INFO} />
        <View style={styles.texts}>
          {!removeTitle && (
            <Text bold weight={600} color="ALERT_TEXT">
              {t('REIMBURSEMENT.EXPANDED_TITLE')}
            </Text>
          )}
          <Text size={14} color="ALERT_TEXT">
            <Trans
              i18nKey={
                isExpanded
                  ? 'REIMBURSEMENT.ALERT_REVIEW_DATA.EXPANDED_TEXT'
                  : 'REIMBURSEMENT.ALERT_REVIEW_DATA.RETRACT_TEXT'
              }
              components={{ 1: <Text size={14} bold weight={700} color="ALERT_TEXT" /> }}
            />
          </Text>
        </View>
      </View>
      <Button
        edge="right"
        aria-expanded={isExpanded}
        style={styles.button}
        onPress={() => {
          if (!isQuiet) void RegisterEvent('click_ler_mais');
          setIsExpanded(!isExpanded);
        }}
      >
        {t(isExpanded ? 'REIMBURSEMENT.READ_LESS' : 'REIMBURSEMENT.READ_MORE')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 8, paddingVertical: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 8 },
  texts: { flex: 1, gap: 8 },
  button: { alignSelf: 'flex-end', marginTop: 8 },
});
