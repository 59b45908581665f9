import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CustomCard, Icon, Text, useTheme } from '@/design-system';

import type { LocationPlace } from '../device/deviceRegion';

interface Props {
  place?: LocationPlace;
  onPress: () => void;
}

/** The region with which a new member begins, and the way to choose it. */
export function PlaceCard({ place, onPress }: Props) {
  const { colors } = useTheme();
  return (
    <CustomCard onPress={onPress}>
      <Text weight={600}>{t('LOCATIONS.MY_LOCATION')}</Text>
      <View style={styles.row}>
        <Text color="GRAY_TEXT" style={styles.place}>
          {place ? place.state : t('COMMON.LOCATION_NOT_SELECTED')}
        </Text>
        <Icon name="arrow-right" size={24} color={colors.PRIMARY} />
      </View>
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  place: { flex: 1 },
});
