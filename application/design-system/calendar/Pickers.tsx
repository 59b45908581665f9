import { PickerGrid, type PickerRecord } from './PickerGrid';

export type YearPickerProps<T extends PickerRecord> = {
  years: readonly T[];
  numColumns?: number;
  selectedYearId?: number;
  onYearPress?: (year: T) => void;
};

export function YearPicker<T extends PickerRecord>({
  years,
  selectedYearId,
  onYearPress,
  numColumns,
}: YearPickerProps<T>) {
  return <PickerGrid records={years} selectedId={selectedYearId} onPress={onYearPress} numColumns={numColumns} />;
}

export type MonthPickerProps<T extends PickerRecord> = {
  months: readonly T[];
  numColumns?: number;
  selectedMonthId?: number;
  onMonthPress?: (month: T) => void;
};

export function MonthPicker<T extends PickerRecord>({
  months,
  selectedMonthId,
  onMonthPress,
  numColumns,
}: MonthPickerProps<T>) {
  return <PickerGrid records={months} selectedId={selectedMonthId} onPress={onMonthPress} numColumns={numColumns} />;
}
