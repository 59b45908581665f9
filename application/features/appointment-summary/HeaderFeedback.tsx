import { View } from 'react-native';

import { createStyles, Icon, Text, useTheme } from '@/design-system';

/** What has become of the appointment, over its summary. */
export function HeaderFeedback({ title }: { title: string }) {
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <Icon name="check-circle-outline-filled" size={22} color={colors.GREEN_TEXT} />
      <Text size={16} weight={600} color="GREEN_TEXT" style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  band: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, backgroundColor: colors.GREEN_LIGHT },
  title: { flex: 1 },
}));
