import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { appWidth, Shortcut, Text, useLargeLetters } from '@/design-system';

import type { ServiceMenuItem } from '../../useServices';

/** The main services as tiles. */
export function MenuShortcut({ items }: { items: ServiceMenuItem[] }) {
  const isOnePerRow = useLargeLetters();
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
            style={!isOnePerRow && styles.half}
          />
        ))}
      </View>
    </View>
  );
}

const GAP = 8;

const styles = StyleSheet.create({
  block: { gap: 12 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  // As wide together as the sections below.
  half: { width: (appWidth - 32 - GAP) / 2 },
});
