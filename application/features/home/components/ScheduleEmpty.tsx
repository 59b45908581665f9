import { View } from 'react-native';

import { t } from '@/core/translations';
import { createStyles, Text } from '@/design-system';

/** Stands where there is no appointment to come. */
export function ScheduleEmpty() {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text size={16} color="GRAY_TEXT" wrap>
        {t('START.NO_UPCOMING_APPOINTMENTS')}
      </Text>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginHorizontal: 16,
    padding: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.GRAY_BORDER,
    borderRadius: 8,
  },
}));
