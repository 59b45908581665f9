import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import { Text } from '../foundation/Text';
import { TouchReach } from '../foundation/TouchReach';

export interface HeaderCardProps {
  title?: string;
  showChangeButton?: boolean;
  changeButtonPress?: () => void;
}

/** The title of a summary card, with the way to change what it sums up. */
export function HeaderCard({ title, showChangeButton = false, changeButtonPress }: HeaderCardProps) {
  return (
    <View style={styles.row}>
      <Text role="heading" size={16} lineHeight={24} weight={600} color="GRAY_DARK" wrap>
        {title}
      </Text>
      <View style={styles.box}>
        {showChangeButton && (
          <Pressable
            role="button"
            aria-label={[t('COMMON.ALTER'), title].filter(Boolean).join(', ')}
            onPress={changeButtonPress}
          >
            <TouchReach />
            <Text size={16} lineHeight={24} weight={600} color="PRIMARY">
              {t('COMMON.ALTER')}
            </Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  box: { minHeight: 32, justifyContent: 'center' },
});
