import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { CustomCard, Icon, IconButton, Text, useTheme } from '@/design-system';

interface Props {
  city: string;
  state: string;
  /** The whole card can be pressed, not only its arrow. */
  pressable?: boolean;
  onPress: () => void;
}

/** The place that the member chose last. */
export function MyLocationCard({ city, state, pressable = false, onPress }: Props) {
  const { colors } = useTheme();
  const [cityName, stateName] = [ConvertTitleCase(city), ConvertTitleCase(state)];
  const arrow = { size: 24, color: colors.PRIMARY };
  return (
    <CustomCard onPress={pressable ? onPress : undefined} style={styles.card}>
      <View style={styles.place}>
        <View style={styles.names}>
          <Text size={16} color="GRAY_DARK">
            {cityName}
          </Text>
          <Text color="GRAY_TEXT">{stateName}</Text>
        </View>
        {pressable ? (
          <Icon name="arrow-right" {...arrow} />
        ) : (
          <IconButton borderless icon="arrow-right" label={`${cityName}, ${stateName}`} onPress={onPress} {...arrow} />
        )}
      </View>
      <View style={[styles.footer, { backgroundColor: colors.PRIMARY_20 }]}>
        <Text size={12} color="PRIMARY">
          {t('COMMON.SELECTED_RECENTLY')}
        </Text>
      </View>
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  place: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  names: { flex: 1 },
  footer: { paddingVertical: 8, paddingHorizontal: 16 },
});
