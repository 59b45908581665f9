import { Pressable, StyleSheet } from 'react-native';

import { Text } from '../foundation/Text';
import { TouchReach } from '../foundation/TouchReach';
import { Row, type RowProps } from '../overlay/Row';
import { useTheme } from '../theme';

export type RadioButtonChipProps = {
  value: string;
  label: string;
  selected?: boolean;
  onChange?: (value: string) => void;
  testId?: string;
};

export function RadioButtonChip({ value, label, selected = false, onChange, testId }: RadioButtonChipProps) {
  const { colors } = useTheme();
  const color = selected ? colors.PRIMARY : colors.GRAY_PLACEHOLDER;
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      accessibilityState={{ selected }}
      onPress={() => onChange?.(value)}
      testID={testId}
      style={[styles.chip, { borderColor: color }, selected && { backgroundColor: colors.PRIMARY_20 }]}
    >
      <Text wrap lineHeight={22} weight={selected ? 600 : 400} customColor={color}>
        {label}
      </Text>
      <TouchReach />
    </Pressable>
  );
}

/** Chips of which one is chosen; they wrap. */
export const RadioChipGroup = (props: RowProps) => (
  <Row role="radiogroup" fillSpace style={{ flexWrap: 'wrap', columnGap: 8, rowGap: 12 }} {...props} />
);

const styles = StyleSheet.create({
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 24,
  },
});
