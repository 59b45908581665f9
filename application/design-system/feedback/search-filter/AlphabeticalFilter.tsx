import { Fragment } from 'react';
import { Platform, Pressable, ScrollView, View } from 'react-native';

import { Text } from '../../foundation/Text';
import { TouchReach } from '../../foundation/TouchReach';
import { createStyles } from '../../theme';

export const ALPHABET_ARRAY = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

export type AlphabeticalFilterProps = {
  letters?: readonly string[];
  activeLetterIndex?: number;
  onLetterPress?: (pressed: { index: number; letter: string }) => void;
};

/** A strip of initials. The caller holds the active one. */
export function AlphabeticalFilter({
  letters = ALPHABET_ARRAY,
  activeLetterIndex,
  onLetterPress,
}: AlphabeticalFilterProps) {
  const styles = useStyles();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.reach}
    >
      {letters.map((letter, index) => {
        const active = index === activeLetterIndex;
        return (
          <Fragment key={letter}>
            {index ? <View style={styles.separator} /> : null}
            <Pressable
              role="button"
              accessibilityState={{ selected: active }}
              {...(Platform.OS === 'web' && { 'aria-pressed': active })}
              onPress={() => onLetterPress?.({ index, letter })}
              style={[styles.letter, active && styles.active]}
            >
              <Text size={16} lineHeight={20} color={active ? 'WHITE' : 'PRIMARY'}>
                {letter.toUpperCase()}
              </Text>
              <TouchReach />
            </Pressable>
          </Fragment>
        );
      })}
    </ScrollView>
  );
}

const useStyles = createStyles((colors) => ({
  // a strip cuts off what reaches beyond it, also the touches
  strip: { marginVertical: -2 },
  reach: { paddingVertical: 2 },
  letter: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  active: { borderRadius: 4, backgroundColor: colors.PRIMARY },
  separator: {
    width: 1,
    height: 24,
    marginHorizontal: 1.5,
    alignSelf: 'center',
    backgroundColor: colors.GRAY_DISABLED,
  },
}));
