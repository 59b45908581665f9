import { useState } from 'react';

import { useToday } from '@/core/device';

import { useTheme } from '../theme';
import { inMonth } from './days';
import { monthAndYear } from './locale';

export const MONTHS = ['JAN', 'FEV', 'MAR', 'ABR', 'MAI', 'JUN', 'JUL', 'AGO', 'SET', 'OUT', 'NOV', 'DEZ'].map(
  (name, index) => ({ id: index + 1, name }),
);
const firstYear = 2018;

export type MonthYearCalendarModalProps = {
  visible: boolean;
  onDismiss: () => void;
  /** the month chosen when the dialog is first drawn */
  selectedDate?: Date;
  handleChangeMonth?: (date: Date) => void;
  /** takes the place of what the clear button does */
  onClear?: () => void;
  yearsModalData?: readonly { ano: string }[];
};

const parsedMonths = MONTHS.map((month) => ({ ...month, label: month.name[0] + month.name.slice(1).toLowerCase() }));

/** Keeps the month being picked; the screen gets it only on "apply". */
export function useMonthYearCalendarController(props: MonthYearCalendarModalProps) {
  const { visible, onDismiss, selectedDate, handleChangeMonth, onClear, yearsModalData } = props;
  const theme = useTheme();
  const [visibleYearModal, setVisibleYearModal] = useState(false);
  const [date, setDate] = useState(() => selectedDate ?? new Date());

  const thisYear = Number(useToday().slice(0, 4));
  const years =
    yearsModalData?.map(({ ano }) => ano) ??
    Array.from({ length: thisYear - firstYear + 1 }, (_year, index) => String(firstYear + index));
  const parsedYears = [...years].sort((a, b) => Number(a) - Number(b)).map((label, id) => ({ id, label }));

  return {
    visible,
    onDismiss,
    theme,
    visibleYearModal,
    setVisibleYearModal,
    parsedYears,
    parsedMonths,
    monthYearButtonLabel: monthAndYear(date),
    selectedYearId: parsedYears.find(({ label }) => Number(label) === date.getFullYear())?.id,
    selectedMonthId: date.getMonth() + 1,
    handleSave: () => {
      handleChangeMonth?.(date);
      onDismiss();
    },
    handleCancel: () => {
      if (onClear) return onClear();
      setDate(new Date());
      onDismiss();
    },
    handleChooseYear: (year: number) => setDate(inMonth(date, year, date.getMonth())),
    handleChangeSelectedMonth: (month: number) => setDate(inMonth(date, date.getFullYear(), month)),
  };
}
