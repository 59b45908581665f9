import { View } from 'react-native';

import { toDay, type Day } from '@/core/utils';

import { ChangeMonthWithArrows } from './ChangeMonthWithArrows';
import { DayComponent } from './DayComponent';
import type { CalendarDay } from './days';
import { MonthGrid } from './MonthGrid';
import { useCalendarController } from './useCalendarController';

export type BaseCalendarProps = {
  selectedDate?: Date | null;
  onDayPress?: (day: CalendarDay) => void;
  /** local midnights of the days on offer */
  availableDates?: readonly Date[];
  /** today when the property is left out; given without a value, there is no first day */
  minDate?: Day;
  maxDate?: Day;
  /** only the days on offer can be chosen */
  disabledByDefault?: boolean;
  hideExtraDays?: boolean;
  /** the month to open at while nothing is chosen */
  customMonth?: Date | null;
  isTodayDisabled?: boolean;
};

/** Picks one day. */
export function BaseCalendar(props: BaseCalendarProps) {
  const { onDayPress, maxDate, disabledByDefault = true, hideExtraDays = false } = props;
  const { today, dateControlState, handleAddMonth, handleSubMonth, markedDates, disableToday } =
    useCalendarController(props);
  const todayString = toDay(today);
  const minDate = 'minDate' in props ? props.minDate : todayString;

  const isDisabled = (day: Day) =>
    (!!minDate && day < minDate) ||
    (!!maxDate && day > maxDate) ||
    (disableToday && day === todayString) ||
    (disabledByDefault && markedDates[day]?.disabled !== false);

  return (
    <View>
      <ChangeMonthWithArrows monthDate={dateControlState} addMonth={handleAddMonth} subMonth={handleSubMonth} />
      <MonthGrid
        month={dateControlState}
        hideExtraDays={hideExtraDays}
        renderDay={(day, outside) => (
          <DayComponent
            dayString={day}
            marking={outside ? undefined : markedDates[day]}
            disabled={outside || isDisabled(day)}
            onPress={(pressed) => onDayPress?.(pressed)}
          />
        )}
      />
    </View>
  );
}
