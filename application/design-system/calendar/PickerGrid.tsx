import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '../foundation/Text';
import { TouchReach } from '../foundation/TouchReach';
import { useLargeLetters } from '../foundation/useLargeLetters';
import { createStyles } from '../theme';

/** The gap between the buttons of a grid, across and down. */
export const GRID_GAP = 12;

export type PickerRecord = { id: number; label: string };
type PickerGridProps<T extends PickerRecord> = {
  records: readonly T[];
  numColumns?: number;
  selectedId?: number;
  onPress?: (record: T) => void;
};

/** A grid of buttons of equal width, of which one is chosen. */
export function PickerGrid<T extends PickerRecord>({
  records,
  numColumns: wanted = 4,
  selectedId,
  onPress,
}: PickerGridProps<T>) {
  const styles = useStyles();
  const numColumns = useLargeLetters() ? 2 : wanted;
  const rows = Array.from({ length: Math.ceil(records.length / numColumns) }, (_row, row) =>
    Array.from({ length: numColumns }, (_column, column) => records[row * numColumns + column]),
  );
  return (
    <View style={layout.grid}>
      {rows.map((row, index) => (
        <View key={index} style={layout.row}>
          {row.map((record, column) => {
            // holds the place that the last row leaves free
            if (!record) return <View key={`free-${column}`} style={layout.place} />;
            const selected = record.id === selectedId;
            return (
              <Pressable
                key={record.id}
                role="button"
                aria-pressed={selected}
                accessibilityState={{ selected }}
                onPress={() => onPress?.(record)}
                style={({ pressed }) => [
                  layout.place,
                  styles.button,
                  selected && styles.selected,
                  pressed && layout.pressed,
                ]}
              >
                <Text center size={16} color={selected ? 'WHITE' : 'GRAY_DARK'}>
                  {record.label}
                </Text>
                <TouchReach />
              </Pressable>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const layout = StyleSheet.create({
  grid: { gap: GRID_GAP },
  row: { flexDirection: 'row', gap: GRID_GAP },
  place: { flex: 1, minHeight: 40 },
  pressed: { opacity: 0.7 },
});
const useStyles = createStyles((colors) => ({
  button: {
    justifyContent: 'center',
    borderWidth: 0.5,
    borderRadius: 8,
    borderColor: colors.GRAY_200,
    backgroundColor: colors.WHITE,
  },
  selected: { backgroundColor: colors.PRIMARY },
}));
