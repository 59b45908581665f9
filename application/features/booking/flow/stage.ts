import type { Booking } from '@/features/booking-core';

import type { Step } from './steps';

const road: Step[] = ['place', 'choice', 'neighborhoods', 'units', 'hours', 'review'];
const remote: Step[] = ['place', 'choice', 'hours', 'review'];

/** How far a booking has come. If the search began at the phone's position, there is no neighbourhood to choose. */
export function stageOf(step: Step, { schedulingType, scheduleData }: Booking) {
  if (step === 'initialOptions') return { activeStep: 1, totalSteps: schedulingType === 'TELECONSULTATION' ? 4 : 5 };
  const isByHand = scheduleData.district?.byManual || step === 'place' || step === 'neighborhoods';
  const steps =
    schedulingType === 'TELECONSULTATION' ? remote : isByHand ? road : road.filter((one) => one !== 'neighborhoods');
  const index = steps.indexOf(step);
  return index < 0 ? undefined : { activeStep: index + 1, totalSteps: steps.length };
}

/** The step that comes after the choice of a specialty or exam. */
export function afterChoice({ schedulingType, scheduleData }: Booking): Step {
  if (schedulingType === 'TELECONSULTATION') return 'hours';
  return scheduleData.district?.byManual ? 'neighborhoods' : 'units';
}
