import { yearFirst } from '@/core/utils';

/** The same day a year earlier; the last one of February for the 29th. */
export function yearBefore(day: string) {
  const [year, rest = ''] = [Number(day.slice(0, 4)), day.slice(5)];
  return `${year - 1}-${rest === '02-29' ? '02-28' : rest}`;
}

/** Care is paid back up to today, or up to the day on which the patient left (dd/MM/yyyy). */
export function lastDayOf(today: string, cancelledOn?: string) {
  const left = cancelledOn && yearFirst(cancelledOn);
  return left && left < today ? left : today;
}
