import { View } from 'react-native';

import type { Day } from '@/core/utils';

import { ChangeMonthWithArrows } from './ChangeMonthWithArrows';
import { DayComponent } from './DayComponent';
import type { CalendarDay } from './days';
import { HeaderCalendar } from './HeaderCalendar';
import { MonthGrid } from './MonthGrid';
import { useCalendarController, type CalendarPeriod } from './useCalendarController';

export type RangedCalendarProps = {
  /** called at each press; the end is absent until it is chosen */
  onSelectedDates?: (period: CalendarPeriod) => void;
  periodStartingDate?: CalendarDay | null;
  periodEndingDate?: CalendarDay | null;
  minDate?: Day;
  maxDate?: Day;
  disabledByDefault?: boolean;
  hideExtraDays?: boolean;
  finalDateIsOptional?: boolean;
  /** one press on today makes a whole period of it */
  todayDateFromBothsDates?: boolean;
};

/** Picks a period. */
export function RangedCalendar(props: RangedCalendarProps) {
  const { minDate, maxDate, hideExtraDays = false, finalDateIsOptional } = props;
  const { initialDate, handleAddMonth, handleSubMonth, markedDates, range, handleDayPress } =
    useCalendarController(props);

  return (
    <View>
      <HeaderCalendar
        initialDate={range.initialDate?.dateString}
        finalDate={range.finalDate?.dateString}
        finalDateIsOptional={finalDateIsOptional}
      />
      <ChangeMonthWithArrows size="small" monthDate={initialDate} addMonth={handleAddMonth} subMonth={handleSubMonth} />
      <MonthGrid
        month={initialDate}
        hideExtraDays={hideExtraDays}
        renderDay={(day, outside) => (
          <DayComponent
            dayString={day}
            marking={outside ? undefined : markedDates[day]}
            disabled={outside || (!!minDate && day < minDate) || (!!maxDate && day > maxDate)}
            onPress={handleDayPress}
          />
        )}
      />
    </View>
  );
}
