import { useState } from 'react';

import { sharedNow } from '@/core/http';
import { toDay, type Day } from '@/core/utils';

import { isValidDate, toDate, type CalendarDay } from './days';

/** What a day shows: whether it can be chosen and its place in the choice. */
export type DayMarking = { disabled?: boolean; mark?: 'single' | 'start' | 'between' | 'end' };
export type MarkedDates = Record<Day, DayMarking | undefined>;
export type CalendarPeriod = { initialDate?: CalendarDay; finalDate?: CalendarDay };

export type CalendarControllerProps = {
  selectedDate?: Date | null;
  availableDates?: readonly Date[];
  /** the month to open at while nothing is chosen */
  customMonth?: Date | null;
  isTodayDisabled?: boolean;
  onSelectedDates?: (period: CalendarPeriod) => void;
  periodStartingDate?: CalendarDay | null;
  periodEndingDate?: CalendarDay | null;
  /** one press on today makes a whole period of it */
  todayDateFromBothsDates?: boolean;
};

const periodOf = ({ periodStartingDate, periodEndingDate }: CalendarControllerProps): CalendarPeriod => ({
  initialDate: periodStartingDate ?? undefined,
  finalDate: periodEndingDate ?? undefined,
});

function markPeriod({ initialDate, finalDate }: CalendarPeriod): MarkedDates {
  if (!initialDate) return {};
  const first = initialDate.dateString;
  const last = finalDate?.dateString ?? first;
  if (first === last) return { [first]: { mark: 'single' } };

  const marked: MarkedDates = {};
  const date = toDate(initialDate);
  for (let day = first; day <= last; day = toDay(date)) {
    marked[day] = { mark: day === first ? 'start' : day === last ? 'end' : 'between' };
    date.setDate(date.getDate() + 1);
  }
  return marked;
}

/** The month that a calendar shows, what is chosen in it and which days it offers. */
export function useCalendarController(props: CalendarControllerProps) {
  const { selectedDate, availableDates = [], customMonth, isTodayDisabled = false, onSelectedDates } = props;
  const [today] = useState(() => new Date(sharedNow()));

  const given = periodOf(props);
  const givenKey = `${given.initialDate?.dateString}/${given.finalDate?.dateString}`;
  const [lastGiven, setLastGiven] = useState(givenKey);
  const [range, setRange] = useState(given);
  if (givenKey !== lastGiven) {
    setLastGiven(givenKey);
    setRange(given);
  }

  const offered = availableDates.filter(isValidDate);
  const firstOffered = offered.length ? new Date(Math.min(...offered.map(Number))) : undefined;
  const chosen = selectedDate ?? (range.initialDate && toDate(range.initialDate));
  const opening = [chosen, customMonth, firstOffered].find(isValidDate) ?? today;
  // until the member turns the page, the calendar follows what it is given
  const [turnedTo, setTurnedTo] = useState<Date>();
  const month = turnedTo ?? new Date(opening.getFullYear(), opening.getMonth(), 1);
  const turn = (by: number) => setTurnedTo(new Date(month.getFullYear(), month.getMonth() + by, 1));

  const markedDates = markPeriod(range);
  for (const date of offered) markedDates[toDay(date)] = { disabled: false };
  if (isValidDate(selectedDate)) {
    const day = toDay(selectedDate);
    markedDates[day] = { ...markedDates[day], mark: 'single' };
  }

  /** The first press opens a period and the second closes it; a day before the start opens it anew. */
  const handleDayPress = (day: CalendarDay) => {
    const { initialDate, finalDate } = range;
    const closes = initialDate && !finalDate && day.dateString >= initialDate.dateString;
    const isWhole = props.todayDateFromBothsDates && day.dateString === toDay(today);
    const next = closes ? { initialDate, finalDate: day } : { initialDate: day, finalDate: isWhole ? day : undefined };
    setRange(next);
    onSelectedDates?.(next);
  };

  return {
    today,
    dateControlState: month,
    initialDate: month,
    handleAddMonth: () => turn(1),
    handleSubMonth: () => turn(-1),
    markedDates,
    disableToday: isTodayDisabled,
    range,
    handleDayPress,
  };
}
