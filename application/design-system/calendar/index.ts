import { BaseCalendar } from './BaseCalendar';
import { Footer } from './Footer';
import { MonthYearCalendarModal } from './MonthYearCalendarModal';
import { MonthPicker, YearPicker } from './Pickers';
import { RangedCalendar } from './RangedCalendar';

export const Calendar = { BaseCalendar, RangedCalendar, YearPicker, MonthPicker, Footer, MonthYearCalendarModal };

export type { BaseCalendarProps } from './BaseCalendar';
export { toRecord as toCalendarDay, type CalendarDay } from './days';
export { GRID_GAP, type PickerRecord } from './PickerGrid';
export type { RangedCalendarProps } from './RangedCalendar';
export type { CalendarPeriod } from './useCalendarController';
export type { MonthYearCalendarModalProps } from './useMonthYearCalendarController';
