import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { CardListItem, Text } from '@/design-system';

import { RequestOffer, useRequestPermission } from '../../components/RequestOffer';
import { StepAnswer } from '../../components/StepAnswer';
import { StepFrame } from '../../components/StepFrame';
import { useBooking, useBookingOperations, useBookingQuery, useSteps } from '../../flow';

/** At which unit. */
export function UnitsStep() {
  const { next } = useSteps();
  const { chooseUnit } = useBookingOperations();
  const { district, specialty, exam } = useBooking(({ scheduleData }) => scheduleData);
  const query = useBookingQuery('units', [district, specialty, exam?.cdTipoExame], (source, booking) =>
    source.getUnits(booking, { radius: 0 }),
  );
  const permission = useRequestPermission(query.data?.location.length === 0);
  return (
    <StepFrame title={t('SCHEDULE.SELECT_UNIT')} hasSummary>
      <StepAnswer query={query}>
        {({ location }) => (
          <View style={styles.list}>
            {location.map((unit) => (
              <CardListItem
                key={unit.code}
                text={ConvertTitleCase(unit.name)}
                onPress={() => {
                  chooseUnit(unit);
                  next('hours');
                }}
              />
            ))}
            {location.length === 0 && (
              <>
                <Text center>{t('COMMON.RESULTS_NOT_FOUND')}</Text>
                {permission?.isAllowed && <RequestOffer hasRequest={permission.hasRequest} />}
              </>
            )}
          </View>
        )}
      </StepAnswer>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ list: { padding: 16, gap: 8 } });
