import { memo, type ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { capitalizeFirstLetters } from '@/core/utils';
import { Button, Mark, Text, useSightFirst, useSteady, useTheme } from '@/design-system';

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
  // A big city has two hundred.
  const shown = useSightFirst(choice.shown);
  const tick = useSteady((one: One) => {
    if (choice.toggle(one)) onTick?.(one);
  });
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
      {shown.map((one) => (
        <NeighborhoodRow
          key={`${one.district}/${one.city}`}
          one={one}
          isZone={isZone}
          isChecked={choice.isSelected(one)}
          onTick={tick}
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

interface NeighborhoodRowProps<One extends Neighborhood> {
  one: One;
  isZone?: boolean;
  isChecked: boolean;
  onTick: (one: One) => void;
}

/** Drawn anew only when it is ticked itself. */
const NeighborhoodRow = memo(function NeighborhoodRow({
  one,
  isZone,
  isChecked,
  onTick,
}: NeighborhoodRowProps<Neighborhood>) {
  return (
    <Row
      name={capitalizeFirstLetters(one.district)}
      detail={isZone ? capitalizeFirstLetters(one.city ?? '') : undefined}
      isChecked={isChecked}
      onPress={() => onTick(one)}
    />
  );
}) as <One extends Neighborhood>(props: NeighborhoodRowProps<One>) => ReactElement;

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
