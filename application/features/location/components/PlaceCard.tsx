import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Alert, CustomCard, Icon, Text, useTheme } from '@/design-system';

import type { LocationPlace } from '../device/deviceRegion';
import { PlaceNames } from './PlaceNames';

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
        <View style={styles.place}>
          {place ? (
            <PlaceNames city={place.city} state={place.state} />
          ) : (
            <Text color="GRAY_TEXT">{t('COMMON.LOCATION_NOT_SELECTED')}</Text>
          )}
        </View>
        <Icon name="arrow-right" size={24} color={colors.PRIMARY} />
      </View>
      {place?.invalid && <Alert type="warning" textSize={14} text={t('LOCATIONS.NO_UNITS_NEXT_TO_YOU')} />}
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  place: { flex: 1 },
});
