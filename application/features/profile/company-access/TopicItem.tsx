import { StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';

/** One line of a list with dots. */
export function TopicItem({ text, isSmall = false }: { text: string; isSmall?: boolean }) {
  const look = isSmall ? ({ size: 14, lineHeight: 20 } as const) : ({ size: 16, bold: true, weight: 600 } as const);
  return (
    <View style={styles.row}>
      <Text aria-hidden color="GRAY_DARK" {...look}>
        •
      </Text>
      <Text color="GRAY_DARK" style={styles.text} {...look}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 }, text: { flex: 1 } });
