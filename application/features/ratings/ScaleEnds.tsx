import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Text } from '@/design-system';

/** What the ends of a scale mean, under them. */
export const ScaleEnds = () => (
  <View style={styles.ends}>
    <Text size={14} color="GRAY_PLACEHOLDER" wrap>
      {t('COMMON.VERY_UNSATISFIED')}
    </Text>
    <Text size={14} color="GRAY_PLACEHOLDER" textAlign="right" wrap>
      {t('COMMON.VERY_SATISFIED')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
});
