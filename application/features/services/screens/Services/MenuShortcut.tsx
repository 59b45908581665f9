import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Shortcut, Text } from '@/design-system';

import type { ServiceMenuItem } from '../../useServices';

/** The main services as tiles. */
export function MenuShortcut({ items }: { items: ServiceMenuItem[] }) {
  if (items.length === 0) return null;
  return (
    <View style={styles.block}>
      <Text role="heading" size={20} weight={600} color="GRAY_DARK">
        {t('COMMON.MAIN_SERVICES')}
      </Text>
      <View style={styles.tiles}>
        {items.map(({ analyticsData, noBreakLine, ...item }, index) => (
          <Shortcut
            key={item.title}
            item={{ ...item, analyticsData: analyticsData ?? undefined }}
            active={index === 0}
            dontBreakLine={noBreakLine}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
