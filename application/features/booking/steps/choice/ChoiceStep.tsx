import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/core/translations';
import { AlphabeticalList, Loading, LoadingBox } from '@/design-system';
import { isExam, type Booking, type Choice, type ScheduleSpecialty, type Source } from '@/features/booking-core';

import { StepAnswer } from '../../components/StepAnswer';
import { StepFrame } from '../../components/StepFrame';
import { afterChoice, useBooking, useBookingOperations, useBookingQuery, useSource, useSteps } from '../../flow';
import { triageBefore } from './triageBefore';

const nameOf = (choice: Choice) => (isExam(choice) ? choice.dsTipoExame : choice.dsEspecialidade);

/** Questions come only before an appointment that the member may book and does not have yet. */
async function findTriage(source: Source, booking: Booking, specialty: ScheduleSpecialty) {
  const [booked, authorization] = await Promise.all([
    source.findBooked(specialty),
    source.getAuthorization?.(specialty).catch(() => undefined),
  ]);
  return !booked && authorization?.isAllowed ? triageBefore(booking, specialty) : undefined;
}

/** Which specialty or exam. */
export function ChoiceStep() {
  const { next } = useSteps();
  const { chooseExam, chooseSpecialty, tap, now } = useBookingOperations();
  const source = useSource();
  const district = useBooking(({ scheduleData }) => scheduleData.district);
  const query = useBookingQuery(
    'choices',
    [district?.cdUf, district?.nmCidade, district?.lat, district?.long],
    (source, booking, signal) => source.getChoices(booking, signal),
  );
  const [isChecking, setIsChecking] = useState(false);
  // Whoever goes back is not pulled into another step by a check that ends later.
  useEffect(() => () => tap(undefined), [tap]);
  const choose = async (choice: Choice) => {
    if (isExam(choice)) chooseExam(choice);
    else {
      tap(choice);
      setIsChecking(true);
      const triage = now().schedulingType === 'HEALTH' && (await findTriage(source, now(), choice));
      if (now().tapped !== choice) return;
      setIsChecking(false);
      if (triage) return next(triage);
      chooseSpecialty(choice);
    }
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
        {(choices) =>
          isChecking ? (
            <LoadingBox>
              <Loading text={t('COMMON.LOADING')} />
            </LoadingBox>
          ) : (
            <AlphabeticalList
              dataList={choices.map((choice) => ({ name: nameOf(choice), choice }))}
              comparisonKey="name"
              onPressItem={({ choice }) => void choose(choice)}
            />
          )
        }
      </StepAnswer>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 16 } });
