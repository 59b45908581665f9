import { BaseCalendar } from './BaseCalendar';
import { Footer } from './Footer';
import { MonthYearCalendarModal } from './MonthYearCalendarModal';
import { MonthPicker, YearPicker } from './Pickers';
import { RangedCalendar } from './RangedCalendar';

export const Calendar = { BaseCalendar, RangedCalendar, YearPicker, MonthPicker, Footer, MonthYearCalendarModal };

export type { BaseCalendarProps } from './BaseCalendar';
export { DayField, PeriodField, type DateRange, type DayFieldProps, type PeriodFieldProps } from './DayField';
export { DayDialog, type DayDialogProps } from './DayDialog';
export { toRecord as toCalendarDay, type CalendarDay } from './days';
export { GRID_GAP, type PickerRecord } from './PickerGrid';
export { PeriodDialog, type PeriodDialogProps } from './PeriodDialog';
export { PeriodHint } from './PeriodHint';
export type { RangedCalendarProps } from './RangedCalendar';
export type { CalendarPeriod } from './useCalendarController';
export { MONTHS, type MonthYearCalendarModalProps } from './useMonthYearCalendarController';
export { YearDialog, type YearDialogProps } from './YearDialog';
