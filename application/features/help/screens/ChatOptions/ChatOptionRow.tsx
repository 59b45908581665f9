import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, Spinner, Text, useTheme } from '@/design-system';

interface ChatOptionRowProps {
  title: string;
  description?: string;
  isLast: boolean;
  loading: boolean;
  onPress: () => void;
}

export function ChatOptionRow({ title, description, isLast, loading, onPress }: ChatOptionRowProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      aria-busy={loading}
      onPress={loading ? undefined : onPress}
      style={({ pressed }) => [
        styles.row,
        !isLast && { borderBottomWidth: 1, borderColor: colors.GRAY_DIVIDER },
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.texts}>
        <Text size={16} weight={description ? 600 : 400} color="GRAY_DARK">
          {title}
        </Text>
        {description && (
          <Text size={14} color="GRAY_TEXT">
            {description}
          </Text>
        )}
      </View>
      {loading ? (
        <Spinner size={24} />
      ) : (
        <Icon name="arrow-right-filled" size={24} color={description ? colors.PRIMARY : colors.GRAY_PLACEHOLDER} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 12 },
  texts: { flex: 1, gap: 2 },
  pressed: { opacity: 0.7 },
});
