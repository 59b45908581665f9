import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { createStyles } from '../theme';
import { Text } from './Text';
import { TouchReach } from './TouchReach';

export interface RadioBoxProps<Option extends string | number> {
  options: readonly Option[];
  /** Index of the chosen option; -1 for none. */
  selected?: number;
  onChangeSelect?: (option: Option, index: number) => void;
  /** Draws the label of an option. */
  customText?: (option: Option, index: number) => ReactNode;
  radioSize?: number;
  noPaddingTopOnFirstItem?: boolean;
}

export function RadioBox<Option extends string | number>({
  options,
  selected,
  onChangeSelect,
  customText,
  radioSize = 30,
  noPaddingTopOnFirstItem = false,
}: RadioBoxProps<Option>) {
  const styles = useStyles();
  return (
    <View role="radiogroup" style={[styles.group, noPaddingTopOnFirstItem && styles.flush]}>
      {options.map((option, index) => {
        const chosen = index === selected;
        return (
          <Pressable
            key={`${index}-${option}`}
            role="radio"
            aria-checked={chosen}
            onPress={() => onChangeSelect?.(option, index)}
            style={styles.row}
          >
            <TouchReach />
            <View style={[styles.radio, chosen && styles.chosen, { width: radioSize, height: radioSize }]}>
              {chosen && <View style={styles.dot} />}
            </View>
            <Text wrap color={chosen ? 'primary' : 'text'}>
              {customText ? customText(option, index) : option}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  // half of the 18 points between the rings answers for the one above, half for the one below
  group: { marginTop: 9, marginBottom: -9 },
  flush: { marginTop: -9 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 9, paddingHorizontal: 12 },
  radio: { borderRadius: 15, borderWidth: 2, borderColor: '#777', padding: 4, marginRight: 11 },
  chosen: { borderColor: colors.PRIMARY },
  dot: { flex: 1, borderRadius: 15, backgroundColor: colors.PRIMARY },
}));
