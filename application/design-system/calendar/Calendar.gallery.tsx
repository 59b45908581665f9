import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { Button } from '../foundation/Button';
import { Text } from '../foundation/Text';
import { Calendar, toCalendarDay, type CalendarPeriod } from '.';

const today = new Date();
const inDays = (days: number) => new Date(today.getFullYear(), today.getMonth(), today.getDate() + days);

export default function CalendarGallery() {
  const [day, setDay] = useState<Date>();
  const [period, setPeriod] = useState<CalendarPeriod>({});
  const [open, setOpen] = useState(false);
  const [month, setMonth] = useState(new Date(2024, 1, 29));
  return (
    <ScrollView contentContainerStyle={{ padding: 24, gap: 32 }}>
      <View testID="day">
        <Text bold>Dias disponíveis</Text>
        <Calendar.BaseCalendar
          selectedDate={day}
          availableDates={[1, 2, 5, 6, 8, 13, 40].map(inDays)}
          onDayPress={({ year, month: shown, day: date }) => setDay(new Date(year, shown - 1, date))}
        />
        <Calendar.Footer disabled={!day} />
      </View>
      <View testID="period">
        <Text bold>Período</Text>
        <Calendar.RangedCalendar
          finalDateIsOptional
          hideExtraDays
          periodStartingDate={period.initialDate ?? toCalendarDay('2026-03-10')}
          periodEndingDate={period.initialDate ? period.finalDate : toCalendarDay('2026-03-18')}
          onSelectedDates={setPeriod}
        />
      </View>
      <Button mode="outlined" onPress={() => setOpen(true)}>
        {`Mês e ano: ${month.toLocaleDateString('pt-BR')}`}
      </Button>
      <Calendar.MonthYearCalendarModal
        visible={open}
        onDismiss={() => setOpen(false)}
        selectedDate={month}
        handleChangeMonth={setMonth}
      />
    </ScrollView>
  );
}
