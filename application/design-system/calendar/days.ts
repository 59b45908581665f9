import { sharedNow } from '@/core/http';
import { toDay, type Day } from '@/core/utils';

/** A day as the calendars report it. */
export type CalendarDay = { dateString: Day; day: number; month: number; year: number; timestamp: number };

export const currentDay = (): Day => toDay(new Date(sharedNow()));

export const toRecord = (dateString: Day): CalendarDay => {
  const [year = 0, month = 0, day = 0] = dateString.split('-').map(Number);
  return { dateString, day, month, year, timestamp: Date.UTC(year, month - 1, day) };
};

export const toDate = ({ year, month, day }: Pick<CalendarDay, 'year' | 'month' | 'day'>) =>
  new Date(year, month - 1, day);

export const isValidDate = (date?: Date | null): date is Date => !!date && !Number.isNaN(date.getTime());

/** The same day in another month, or that month's last day where it is shorter. */
export function inMonth(date: Date, year: number, month: number) {
  const moved = new Date(date);
  const lastDay = new Date(year, month + 1, 0).getDate();
  moved.setFullYear(year, month, Math.min(date.getDate(), lastDay));
  return moved;
}
