import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { createStyles } from '../theme';
import { Text } from './Text';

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
    <View role="radiogroup">
      {options.map((option, index) => {
        const chosen = index === selected;
        return (
          <Pressable
            key={`${index}-${option}`}
            role="radio"
            aria-checked={chosen}
            onPress={() => onChangeSelect?.(option, index)}
            style={[styles.row, index === 0 && noPaddingTopOnFirstItem && styles.noPaddingTop]}
          >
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
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: 18, paddingHorizontal: 12 },
  noPaddingTop: { paddingTop: 0 },
  radio: { borderRadius: 15, borderWidth: 2, borderColor: '#777', padding: 4, marginRight: 11 },
  chosen: { borderColor: colors.PRIMARY },
  dot: { flex: 1, borderRadius: 15, backgroundColor: colors.PRIMARY },
}));
