import type { ReactElement } from 'react';

/** A day as the calendars report it; `dateString` is "yyyy-MM-dd". */
export type CalendarDay = { dateString: string; day: number; month: number; year: number; timestamp: number };
export type CalendarPeriod = { initialDate?: CalendarDay; finalDate?: CalendarDay };

export type BaseCalendarProps = {
  selectedDate?: Date | null;
  onDayPress?: (day: CalendarDay) => void;
  availableDates?: readonly Date[];
  minDate?: string;
  maxDate?: string;
  disabledByDefault?: boolean;
  hideExtraDays?: boolean;
  customMonth?: Date | null;
  isTodayDisabled?: boolean;
};
export type RangedCalendarProps = {
  onSelectedDates?: (period: CalendarPeriod) => void;
  periodStartingDate?: CalendarDay | null;
  periodEndingDate?: CalendarDay | null;
  minDate?: string;
  maxDate?: string;
  disabledByDefault?: boolean;
  hideExtraDays?: boolean;
  finalDateIsOptional?: boolean;
  todayDateFromBothsDates?: boolean;
};
export type PickerRecord = { id: number; label: string };
export type MonthYearCalendarModalProps = {
  visible: boolean;
  onDismiss: () => void;
  selectedDate: Date;
  handleChangeMonth: (date: Date) => void;
  onClear?: () => void;
  yearsModalData?: readonly { ano: string }[];
};
export declare const Calendar: {
  BaseCalendar: (props: BaseCalendarProps) => ReactElement;
  RangedCalendar: (props: RangedCalendarProps) => ReactElement;
  YearPicker: <T extends PickerRecord>(props: {
    years: readonly T[];
    numColumns?: number;
    selectedYearId?: number;
    onYearPress?: (year: T) => void;
  }) => ReactElement;
  MonthPicker: <T extends PickerRecord>(props: {
    months: readonly T[];
    numColumns?: number;
    selectedMonthId?: number;
    onMonthPress?: (month: T) => void;
  }) => ReactElement;
  Footer: (props: { onPressCancel?: () => void; onPressConfirm?: () => void; disabled?: boolean; loading?: boolean }) => ReactElement;
  MonthYearCalendarModal: (props: MonthYearCalendarModalProps) => ReactElement;
};
