import { BaseCalendar } from './BaseCalendar';
import { Footer } from './Footer';
import { MonthYearCalendarModal } from './MonthYearCalendarModal';
import { MonthPicker, YearPicker } from './Pickers';
import { RangedCalendar } from './RangedCalendar';

export const Calendar = { BaseCalendar, RangedCalendar, YearPicker, MonthPicker, Footer, MonthYearCalendarModal };

export { DayField, PeriodField, type DateRange } from './DayField';
export { toRecord as toCalendarDay, type CalendarDay } from './days';
export { GRID_GAP } from './PickerGrid';
export { PeriodDialog } from './PeriodDialog';
export { PeriodHint } from './PeriodHint';
export type { CalendarPeriod } from './useCalendarController';
export { MONTHS } from './useMonthYearCalendarController';
export { YearDialog } from './YearDialog';
