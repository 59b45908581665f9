import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { ConvertTitleCase, getDayName } from '@/core/utils';
import { CardListItem, Text } from '@/design-system';

import { StepAnswer } from '../../components/StepAnswer';
import { StepFrame } from '../../components/StepFrame';
import { useBooking, useBookingOperations, useBookingQuery, useSteps } from '../../flow';

const SHOWN_DAYS = 3;

/** When, and with whom. */
export function HoursStep() {
  const { next } = useSteps();
  const { chooseSlot } = useBookingOperations();
  const { specialty, exam, selectedProvider } = useBooking(({ scheduleData }) => scheduleData);
  const query = useBookingQuery(
    'hours',
    [specialty, exam?.cdTipoExame, selectedProvider?.code],
    async (source, booking) => {
      const days = await source.getDays(booking);
      return Promise.all(
        days.slice(0, SHOWN_DAYS).map(async (date) => ({ date, professionals: await source.getHours(booking, date) })),
      );
    },
  );
  return (
    <StepFrame title={t('SCHEDULE.SELECT_PROFESSIONAL')} hasSummary>
      <StepAnswer query={query}>
        {(days) => (
          <View style={styles.list}>
            {days.map(({ date, professionals }) => (
              <Fragment key={date}>
                <Text role="heading" weight={600}>{`${getDayName(date)}, ${date}`}</Text>
                {professionals.flatMap(({ horariosDisponiveis, observations, ...professional }) =>
                  horariosDisponiveis.map((hour) => (
                    <CardListItem
                      key={`${professional.cdPrestadorFisico}/${hour}`}
                      text={ConvertTitleCase(professional.nmPrestadorFisico)}
                      rightText={/\d{2}:\d{2}/.exec(hour)?.[0]}
                      onPress={() => {
                        chooseSlot({ ...professional, observations, date, hour });
                        next('review');
                      }}
                    />
                  )),
                )}
              </Fragment>
            ))}
            {days.length === 0 && <Text center>{t('COMMON.RESULTS_NOT_FOUND')}</Text>}
          </View>
        )}
      </StepAnswer>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ list: { padding: 16, gap: 8 } });
