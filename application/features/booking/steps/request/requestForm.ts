import type { Resolver } from 'react-hook-form';

import { t, type TextKey } from '@/core/translations';
import type { QueueWish, Weekday } from '@/features/booking-core';

export const ModalityEnum = { TELE_AND_PRESENCIAL: 0, PRESENCIAL_ONLY: 1 } as const;
export const AvailabilityEnum = { ANY_TIME: 0, HAVE_RESTRICTIONS: 1 } as const;

/** The days from Monday on, as the back end names them. */
export const weekDays: Weekday[] = ['SEGUNDA', 'TERCA', 'QUARTA', 'QUINTA', 'SEXTA', 'SABADO', 'DOMINGO'];

interface Option {
  text: string;
  value: number;
}
export interface Period {
  checked: boolean;
  weekDays: Weekday[];
}
export const periods = ['morning', 'afternoon', 'night'] as const;
export type PeriodName = (typeof periods)[number];

export interface RequestScheduleFormValues extends Record<PeriodName, Period> {
  modality: Option;
  availability: Option;
}

const toOption = ([text, value]: [TextKey, number]): Option => ({ text: t(text), value });

export const modalityOptions = () =>
  (
    [
      ['PACMAN.MODALITY_OPTIONS.TELE_AND_PRESENCIAL', ModalityEnum.TELE_AND_PRESENCIAL],
      ['PACMAN.MODALITY_OPTIONS.PRESENCIAL_ONLY', ModalityEnum.PRESENCIAL_ONLY],
    ] satisfies [TextKey, number][]
  ).map(toOption);
export const availabilityOptions = () =>
  (
    [
      ['PACMAN.AVAILABILITY_OPTIONS.ANY_TIME', AvailabilityEnum.ANY_TIME],
      ['PACMAN.AVAILABILITY_OPTIONS.HAVE_RESTRICTIONS', AvailabilityEnum.HAVE_RESTRICTIONS],
    ] satisfies [TextKey, number][]
  ).map(toOption);

const noPeriod: Period = { checked: false, weekDays: [] };
export const emptyRequest = (): RequestScheduleFormValues => ({
  modality: modalityOptions()[0]!,
  availability: availabilityOptions()[0]!,
  morning: noPeriod,
  afternoon: noPeriod,
  night: noPeriod,
});

const hasRestrictions = ({ availability }: RequestScheduleFormValues) =>
  availability.value === AvailabilityEnum.HAVE_RESTRICTIONS;

/**
 * Returns what is wrong with the form. The periods and days are only checked if the member isn't free at any time,
 * because otherwise they don't see them.
 */
export function faultsOf(values: RequestScheduleFormValues): Partial<Record<PeriodName | 'availability', TextKey>> {
  if (!hasRestrictions(values)) return {};
  const ticked = periods.filter((name) => values[name].checked);
  if (ticked.length === 0) return { availability: 'REQUEST_SCHEDULE.SELECT_AT_LEAST_ONE_PERIOD' };
  const withoutDay = ticked.filter((name) => values[name].weekDays.length === 0);
  return Object.fromEntries(
    withoutDay.map((name) => [name, 'REQUEST_SCHEDULE.PERIOD_CHECKBOX.SELECT_AT_LEAST_ONE_WEEK_DAY']),
  );
}

export const requestScheduleSchema: Resolver<RequestScheduleFormValues> = (values) => {
  const faults = Object.entries(faultsOf(values));
  if (faults.length === 0) return { values, errors: {} };
  return {
    values: {},
    errors: Object.fromEntries(faults.map(([name, key]) => [name, { type: 'validate', message: t(key) }])),
  };
};

/** Writes the form as the back end expects it. The days of a period are sent even if the period isn't ticked. */
export function wishOf(values: RequestScheduleFormValues, acceptsWhatsappContact: boolean): QueueWish {
  const daysOf = (name: PeriodName) => weekDays.filter((day) => values[name].weekDays.includes(day));
  return {
    acceptsTele: values.modality.value === ModalityEnum.TELE_AND_PRESENCIAL,
    anyDayTime: !hasRestrictions(values),
    shiftException: { morning: daysOf('morning'), afternoon: daysOf('afternoon'), night: daysOf('night') },
    acceptsWhatsappContact,
  };
}
