import { StyleSheet, View } from 'react-native';

import { CustomCard, Icon, Spinner, Text, ThemedIcon, useLargeLetters, useTheme, type IconName } from '@/design-system';

interface ButtonOptionProps {
  title: string;
  description: string;
  icon: IconName;
  /** Says where it leads: on within the app, or out of it. */
  endIcon?: IconName;
  loading?: boolean;
  onPress: () => void;
}

/** One way to reach the operator. */
export function ButtonOption({
  title,
  description,
  icon,
  endIcon = 'arrow-right-filled',
  loading = false,
  onPress,
}: ButtonOptionProps) {
  const { colors } = useTheme();
  // Letters that large need the width; the icon says nothing that the title does not.
  const hasIcon = !useLargeLetters();
  return (
    <CustomCard borderColor="GRAY_DIVIDER" onPress={onPress} aria-busy={loading} style={styles.card}>
      {hasIcon && <ThemedIcon name={icon} size={18} iconSize={22} />}
      <View style={styles.texts}>
        <Text size={16} weight={600} color="GRAY_DARK">
          {title}
        </Text>
        <Text size={14} color="GRAY_TEXT">
          {description}
        </Text>
      </View>
      {loading ? <Spinner size={24} /> : <Icon name={endIcon} size={24} color={colors.PRIMARY} />}
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
