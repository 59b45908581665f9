import { StyleSheet, View } from 'react-native';

import { Text, type TextProps } from '../foundation/Text';
import { useTheme } from '../theme';

export interface CustomChipProps {
  text?: string;
  backgroundColor?: string;
  textColor?: string;
  textProps?: TextProps;
}

export function CustomChip({ text, backgroundColor, textColor, textProps }: CustomChipProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.chip, { backgroundColor: backgroundColor ?? colors.CHIP_DISABLED }]}>
      <Text size={13} lineHeight={18} letterSpacing={0.16} customColor={textColor ?? colors.CHIP_TEXT} {...textProps}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ chip: { borderRadius: 16, paddingVertical: 5, paddingHorizontal: 10 } });
