import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Text } from '@/design-system';

interface Props {
  isCity: boolean;
  onPressState: () => void;
}

/** The steps of a booking's choice of place, under its header. */
export function LocationTrail({ isCity, onPressState }: Props) {
  if (!isCity) {
    return (
      <Text color="WHITE" style={styles.trail}>
        {t('SCHEDULE.UF')}
      </Text>
    );
  }
  return (
    <View style={[styles.trail, styles.row]}>
      <Text weight={600} color="WHITE" textDecoration="underline" onPress={onPressState} style={styles.link}>
        {t('SCHEDULE.UF')}
      </Text>
      <Text color="WHITE" aria-hidden>
        /
      </Text>
      <Text color="WHITE">{t('SCHEDULE.CITY')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // under the header's title
  trail: { marginLeft: 48 },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 8 },
  // room for a finger
  link: { marginVertical: -13, paddingVertical: 13 },
});
