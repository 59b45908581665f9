import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { Button, CardListItem, Text } from '@/design-system';

import { RequestOffer } from '../../components/RequestOffer';
import { StepAnswer } from '../../components/StepAnswer';
import { StepFrame } from '../../components/StepFrame';
import { useBooking, useBookingOperations, useBookingQuery, useSteps } from '../../flow';

/** In which neighbourhoods of the place. */
export function NeighborhoodsStep() {
  const { next } = useSteps();
  const { setNeighborhoods } = useBookingOperations();
  const { district, specialty, exam } = useBooking(({ scheduleData }) => scheduleData);
  const query = useBookingQuery(
    'neighborhoods',
    [district?.cdUf, district?.nmCidade, specialty?.cdEspecialidade, exam?.cdTipoExame],
    (source, booking, signal) => source.getNeighborhoods(booking, signal),
  );
  const list = query.data?.list ?? [];
  const goOn = (chosen: typeof list) => {
    setNeighborhoods(chosen);
    next('units');
  };
  return (
    <StepFrame
      title={t('SCHEDULE.SELECT_NEIGHBORHOOD')}

      hasSummary
      footer={
        list.length > 0 && (
          <Button mode="contained" onPress={() => goOn(list)}>
            {t('COMMON.GO_ADVANCE')}
          </Button>
        )
      }
    >
      <StepAnswer query={query}>
        {() => (
          <View style={styles.list}>
            {list.map((one) => (
              <CardListItem
                key={`${one.district}/${one.city}`}
                text={ConvertTitleCase(one.district)}
                onPress={() => goOn([one])}
              />
            ))}
            {list.length === 0 && (
              <>
                <Text center>{t('COMMON.RESULTS_NOT_FOUND')}</Text>
                <RequestOffer />
              </>
            )}
          </View>
        )}
      </StepAnswer>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ list: { padding: 16, gap: 8 } });
