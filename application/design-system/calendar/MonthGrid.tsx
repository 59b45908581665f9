import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { toDay, type Day } from '@/core/utils';

type MonthGridProps = {
  /** any day of the month */
  month: Date;
  /** leaves the places of the neighbouring months' days empty */
  hideExtraDays: boolean;
  /** `outside` marks the days of the neighbouring months */
  renderDay: (day: Day, outside: boolean) => ReactNode;
};

/** The weeks of one month, Sunday to Saturday. */
export function MonthGrid({ month: shown, hideExtraDays, renderDay }: MonthGridProps) {
  const year = shown.getFullYear();
  const month = shown.getMonth();
  const blanks = new Date(year, month, 1).getDay();
  const length = new Date(year, month + 1, 0).getDate();

  return (
    <View style={styles.grid}>
      {Array.from({ length: Math.ceil((blanks + length) / 7) }, (_week, week) => (
        <View key={week} style={styles.week}>
          {Array.from({ length: 7 }, (_day, weekday) => {
            const date = new Date(year, month, week * 7 + weekday - blanks + 1);
            const day = toDay(date);
            const outside = date.getMonth() !== month;
            if (outside && hideExtraDays) return <View key={day} style={styles.empty} />;
            return <Fragment key={day}>{renderDay(day, outside)}</Fragment>;
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Six weeks: what stands below stays where it is from month to month.
  grid: { marginTop: 8, minHeight: 6 * 44 },
  week: { flexDirection: 'row' },
  empty: { flex: 1 },
});
