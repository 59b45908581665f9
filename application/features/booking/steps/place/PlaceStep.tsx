import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CardListItem } from '@/design-system';

import { StepFrame } from '../../components/StepFrame';
import { useCityChoice } from '../../components/useCityChoice';

/** Where the member wants to be seen. */
export function PlaceStep() {
  const chooseCity = useCityChoice();
  return (
    <StepFrame title={t('SCHEDULE.LOCATION_SELECT.TITLE')}>
      <View style={styles.options}>
        <CardListItem
          icon="my-location-filled"
          text={t('SCHEDULE.LOCATION_SELECT.MANUAL')}
          onPress={() => chooseCity('choice')}
        />
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ options: { padding: 16, gap: 8 } });
