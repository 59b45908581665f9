import { Pressable, StyleSheet, View } from 'react-native';

import { DAY_NAMES, dayFirst, type Day } from '@/core/utils';

import { Text } from '../foundation/Text';
import { useTheme } from '../theme';
import { toDate, toRecord, type CalendarDay } from './days';
import type { DayMarking } from './useCalendarController';

type DayComponentProps = {
  dayString: Day;
  marking?: DayMarking;
  disabled: boolean;
  onPress: (day: CalendarDay) => void;
};

/** A day of 40 points in a cell that a finger finds. */
export function DayComponent({ dayString, marking, disabled, onPress }: DayComponentProps) {
  const { colors } = useTheme();
  const day = toRecord(dayString);
  const mark = marking?.mark;
  const isEdge = !!mark && mark !== 'between';
  // A month may have two days to choose from, which should not be the thirtieth thing read.
  const isSilent = disabled && !mark;
  const weekday = DAY_NAMES[toDate(day).getDay()];
  const color = isEdge ? colors.WHITE : disabled ? colors.GRAY_DISABLED_ICON : mark ? colors.PRIMARY : colors.GRAY_DARK;

  return (
    <Pressable
      role="button"
      aria-label={`${weekday}, ${dayFirst(dayString)}`}
      aria-pressed={!!mark}
      accessibilityState={{ selected: !!mark, disabled }}
      aria-hidden={isSilent}
      accessible={!isSilent}
      disabled={disabled}
      onPress={() => onPress(day)}
      testID={`day-${dayString}`}
      style={styles.cell}
    >
      {mark && mark !== 'single' ? (
        <View style={[styles.band, styles[mark], { backgroundColor: colors.PRIMARY_20 }]} />
      ) : null}
      <View style={[styles.day, isEdge && { backgroundColor: colors.PRIMARY }]}>
        <Text size={16} lineHeight={20} bold={!!mark} weight={mark ? 600 : 400} customColor={color}>
          {day.day}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  day: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  // joins the days of a period to one strip
  band: { position: 'absolute', top: 2, bottom: 2 },
  start: { left: '50%', right: 0 },
  between: { left: 0, right: 0 },
  end: { left: 0, right: '50%' },
});
