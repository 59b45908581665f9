import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { capitalizeFirstLetters } from '@/core/utils';
import { Button, Mark, Text, useTheme } from '@/design-system';

import type { Neighborhood, NeighborhoodChoice } from './useNeighborhoodChoice';

interface Props<One extends Neighborhood> {
  choice: NeighborhoodChoice<One>;
  /** The neighbourhoods lie in several cities. */
  isZone?: boolean;
  /** Told of each one that the member ticks. */
  onTick?: (one: One) => void;
  /** For members who miss theirs, as long as they don't search. */
  onNotFound?: () => void;
}

/** The neighbourhoods of a place, to tick one or more. For an empty list the caller has something better to show. */
export function NeighborhoodList<One extends Neighborhood>({ choice, isZone, onTick, onNotFound }: Props<One>) {
  return (
    <View style={styles.list}>
      <Text weight={600}>{t('SCHEDULE.NEIGHBORHOOD_SELECT')}</Text>
      {!choice.hasSearch && (
        <Row
          name={t('COMMON.ALL')}
          detail={isZone ? t('LOCATIONS.WHOLE_ZONE') : undefined}
          isChecked={choice.isAll}
          onPress={choice.toggleAll}
        />
      )}
      {choice.shown.map((one) => (
        <Row
          key={`${one.district}/${one.city}`}
          name={capitalizeFirstLetters(one.district)}
          detail={isZone ? capitalizeFirstLetters(one.city ?? '') : undefined}
          isChecked={choice.isSelected(one)}
          onPress={() => {
            if (choice.toggle(one)) onTick?.(one);
          }}
        />
      ))}
      {onNotFound && !choice.hasSearch && (
        <Button mode="outlined" onPress={onNotFound}>
          {t('SCHEDULE.DIND_FIND_NEIGHBORHOOD')}
        </Button>
      )}
    </View>
  );
}

interface RowProps {
  name: string;
  detail?: string;
  isChecked: boolean;
  onPress: () => void;
}

function Row({ name, detail, isChecked, onPress }: RowProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      onPress={onPress}
      style={({ pressed }) => [styles.row, { backgroundColor: colors.WHITE }, pressed && styles.pressed]}
    >
      <Mark kind="checkbox" checked={isChecked} />
      <View style={styles.names}>
        <Text weight={600} color="GRAY_DARK">
          {name}
        </Text>
        {detail ? <Text color="GRAY_TEXT">{detail}</Text> : null}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, padding: 8, borderRadius: 8 },
  pressed: { opacity: 0.7 },
  names: { flex: 1 },
});
