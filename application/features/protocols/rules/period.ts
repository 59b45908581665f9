import { addMonths } from 'date-fns/addMonths';
import { subMonths } from 'date-fns/subMonths';

import { latestDate } from '@/core/device';
import { dayFirst, toDay, writeDate } from '@/core/utils';
import type { CalendarPeriod } from '@/design-system';

const MONTHS = 3;

/** The days to ask for: those chosen, or else the last three months. */
export const periodOf = ({ initialDate, finalDate }: CalendarPeriod, today = latestDate()) => ({
  initialDate: initialDate ? dayFirst(initialDate.dateString) : writeDate(subMonths(today, MONTHS)),
  finalDate: finalDate ? dayFirst(finalDate.dateString) : writeDate(today),
});

/** While the end of a period is being chosen: no later than three months from its start, and never after today. */
export function lastSelectableDay({ initialDate, finalDate }: CalendarPeriod, today = latestDate()): string {
  if (!initialDate || finalDate) return toDay(today);
  const { year, month, day } = initialDate;
  const limit = addMonths(new Date(year, month - 1, day - 1), MONTHS);
  return toDay(limit < today ? limit : today);
}
