import { addMonths } from 'date-fns/addMonths';
import { formatISO } from 'date-fns/formatISO';
import { subMonths } from 'date-fns/subMonths';

import { sharedNow } from '@/core/http';
import { convertToDateWithBars } from '@/core/utils';
import type { CalendarPeriod } from '@/design-system';

const MONTHS = 3;

/** The days to ask for: those chosen, or else the last three months. */
export const periodOf = ({ initialDate, finalDate }: CalendarPeriod, today = new Date(sharedNow())) => ({
  initialDate: convertToDateWithBars(initialDate?.dateString, subMonths(today, MONTHS)),
  finalDate: convertToDateWithBars(finalDate?.dateString, today),
});

/** While the end of a period is being chosen: no later than three months from its start, and never after today. */
export function lastSelectableDay({ initialDate, finalDate }: CalendarPeriod, today = new Date(sharedNow())): string {
  const dayOf = (date: Date) => formatISO(date, { representation: 'date' });
  if (!initialDate || finalDate) return dayOf(today);
  const { year, month, day } = initialDate;
  const limit = addMonths(new Date(year, month - 1, day - 1), MONTHS);
  return dayOf(limit < today ? limit : today);
}
