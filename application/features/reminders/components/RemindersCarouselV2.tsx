import { Pressable, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { appWidth, TouchReach, usePager } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

import type { RemindersCardProps } from '../strategies/ReminderStrategy';
import type { Reminder } from '../vocabulary';
import { RemindersCardV2 } from './RemindersCardV2';

interface RemindersCarouselProps extends Pick<RemindersCardProps, 'onGoToScheduleDetail' | 'contractCancelledDate'> {
  data: readonly Reminder[];
}

export const isCompleteReminder = (reminder: Reminder) => 'code' in reminder;

const keyOf = (reminder: Reminder, index: number) =>
  `${isCompleteReminder(reminder) ? reminder.code : reminder.type}-${index}`;

/** One reminder, or several to swipe through. */
export function RemindersCarouselV2({ data, ...others }: RemindersCarouselProps) {
  const { index, goTo: showPage, scrollProps } = usePager(data.length, appWidth);
  const card = (reminder: Reminder) => (
    <RemindersCardV2
      data={reminder}
      onCustomOnClick={reminder.onCustomClick ?? whatRemains}
      moreThanOneReminder={data.length > 1}
      {...others}
    />
  );

  const [only] = data;
  if (!only) return null;
  if (data.length === 1) return <View style={styles.page}>{card(only)}</View>;
  return (
    <View>
      <ScrollView
        horizontal
        pagingEnabled
        {...scrollProps}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
      >
        {data.map((reminder, position) => (
          <View key={keyOf(reminder, position)} style={[styles.page, styles.oneOfSeveral]}>
            {card(reminder)}
          </View>
        ))}
      </ScrollView>
      <View aria-hidden style={styles.dots}>
        {data.map((reminder, position) => (
          <Pressable
            key={keyOf(reminder, position)}
            tabIndex={-1}
            onPress={() => showPage(position)}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <TouchReach />
            <View style={[styles.dot, position === index && styles.current]} />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/** The services that a cancelled contract leaves. */
const whatRemains = () => goTo(Screens.AVAILABLE_FEATURES);

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16 },
  oneOfSeveral: { width: appWidth, scrollSnapAlign: 'start' } as ViewStyle,
  pressed: { opacity: 0.7 },
  dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 20, marginTop: 12 },
  dot: { width: 8, height: 8, marginHorizontal: 4, borderRadius: 6, backgroundColor: '#C7C7CC' },
  current: { width: 12, height: 12, backgroundColor: '#007AFF' },
});
