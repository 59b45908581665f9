import { StyleSheet } from 'react-native';

import { t } from '@/core/translations';
import { AlphabeticalList } from '@/design-system';
import { isExam, type Choice } from '@/features/booking-core';

import { StepAnswer } from '../../components/StepAnswer';
import { StepFrame } from '../../components/StepFrame';
import { afterChoice, useBooking, useBookingOperations, useBookingQuery, useSteps } from '../../flow';

const nameOf = (choice: Choice) => (isExam(choice) ? choice.dsTipoExame : choice.dsEspecialidade);

/** Which specialty or exam. */
export function ChoiceStep() {
  const { next } = useSteps();
  const { chooseExam, chooseSpecialty, now } = useBookingOperations();
  const district = useBooking(({ scheduleData }) => scheduleData.district);
  const query = useBookingQuery(
    'choices',
    [district?.cdUf, district?.nmCidade, district?.lat, district?.long],
    (source, booking, signal) => source.getChoices(booking, signal),
  );
  const choose = (choice: Choice) => {
    if (isExam(choice)) chooseExam(choice);
    else chooseSpecialty(choice);
    next(afterChoice(now()));
  };
  return (
    <StepFrame
      title={`${t('COMMON.SELECT')} ${t('SCHEDULE.SPECIALTY')}`}
      hasSummary
      disableScrollView
      styles={styles.list}
    >
      <StepAnswer query={query}>
        {(choices) => (
          <AlphabeticalList
            dataList={choices.map((choice) => ({ name: nameOf(choice), choice }))}
            comparisonKey="name"
            onPressItem={({ choice }) => choose(choice)}
          />
        )}
      </StepAnswer>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 16 } });
