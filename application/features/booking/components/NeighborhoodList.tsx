import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { capitalizeFirstLetters } from '@/core/utils';
import { Icon, Text, TouchReach, useTheme } from '@/design-system';
import type { NeighborhoodItem } from '@/features/booking-core';

/** This many neighbourhoods are shown until the member asks for more. */
const FEW = 2;

interface Props {
  neighborhoods: readonly NeighborhoodItem[];
  /** Whether the neighbourhoods are in several cities. Then each is shown with its city. */
  isZone: boolean;
}

export function NeighborhoodList({ neighborhoods, isZone }: Props) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const hidden = neighborhoods.length - FEW;
  return (
    <View style={styles.row}>
      <Icon name="task-alt-filled" size={20} color={colors.PRIMARY} style={styles.icon} />
      <View style={styles.list}>
        {(isOpen ? neighborhoods : neighborhoods.slice(0, FEW)).map(({ district, city }, place) => (
          <View key={`${district}/${place}`}>
            <Text color="GRAY_DARK">{capitalizeFirstLetters(district)}</Text>
            {isZone && city && (
              <Text size={14} color="GRAY_PLACEHOLDER">
                {capitalizeFirstLetters(city)}
              </Text>
            )}
          </View>
        ))}
        {hidden > 0 && (
          <View style={styles.more}>
            {!isOpen && <Text color="GRAY_DARK">{`+${hidden}`}</Text>}
            <Pressable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
              <TouchReach />
              <Text weight={600} color="PRIMARY" style={styles.link}>
                {t(isOpen ? 'COMMON.SEE_LESS' : 'COMMON.SEE_MORE')}
              </Text>
            </Pressable>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  icon: { marginTop: 2 },
  list: { flex: 1, gap: 4 },
  more: { flexDirection: 'row', gap: 8, marginTop: 4 },
  link: { textDecorationLine: 'underline' },
});
