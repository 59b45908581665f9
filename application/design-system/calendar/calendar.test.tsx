import { fireEvent, render, screen } from '@testing-library/react-native';

import { Calendar, toCalendarDay } from '.';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 12, 9) }));
afterEach(() => jest.useRealTimers());

const press = (day: string) => fireEvent.press(screen.getByTestId(`day-${day}`));

describe('a day', () => {
  const offered = [5, 12, 20, 31].map((day) => new Date(2026, 2, day));
  test.each([
    ['on offer from today on', { availableDates: offered }, ['2026-03-12', '2026-03-20', '2026-03-31']],
    [
      'in the past as well',
      { availableDates: offered, minDate: '2025-03-12' },
      ['2026-03-05', '2026-03-12', '2026-03-20', '2026-03-31'],
    ],
    ['without a first day', { availableDates: offered, minDate: undefined, maxDate: '2026-03-10' }, ['2026-03-05']],
    ['not today', { availableDates: offered, isTodayDisabled: true }, ['2026-03-20', '2026-03-31']],
    [
      'any in a few days',
      { disabledByDefault: false, maxDate: '2026-03-14' },
      ['2026-03-12', '2026-03-13', '2026-03-14'],
    ],
    ['none', {}, []],
  ])('can be chosen: %s', (_name, props, days) => {
    const onDayPress = jest.fn();
    render(<Calendar.BaseCalendar {...props} onDayPress={onDayPress} />);
    for (let day = 1; day <= 31; day++) press(`2026-03-${String(day).padStart(2, '0')}`);
    expect(onDayPress.mock.calls.map(([{ dateString }]) => dateString)).toEqual(days);
  });

  test('the calendar opens at the month that matters and turns over the year', () => {
    render(<Calendar.BaseCalendar customMonth={new Date(2025, 11, 24)} />);
    fireEvent.press(screen.getByRole('button', { name: 'Próximo mês' }));
    expect(screen.getByText('Janeiro 2026')).toBeTruthy();
  });
});

test('a period opens with one press and closes with the next', () => {
  const onSelectedDates = jest.fn();
  const told = () => {
    const { initialDate, finalDate } = onSelectedDates.mock.lastCall![0];
    return [initialDate?.dateString, finalDate?.dateString];
  };
  const { rerender } = render(<Calendar.RangedCalendar onSelectedDates={onSelectedDates} maxDate="2026-03-25" />);
  expect(screen.getByTestId('ranged-date-selected-final-date')).toHaveTextContent('- Data final');
  press('2026-03-10');
  expect(told()).toEqual(['2026-03-10', undefined]);
  press('2026-03-08');
  expect(told()).toEqual(['2026-03-08', undefined]);
  press('2026-03-26');
  press('2026-03-15');
  expect(told()).toEqual(['2026-03-08', '2026-03-15']);
  expect(screen.getByTestId('ranged-date-initial-date')).toHaveTextContent('08/03/2026');
  expect(screen.getByRole('button', { name: 'Terça-feira, 10/03/2026', selected: true })).toBeTruthy();

  // what the screen hands back is what shows
  rerender(<Calendar.RangedCalendar periodStartingDate={toCalendarDay('2026-03-01')} todayDateFromBothsDates />);
  expect(screen.getByTestId('ranged-date-initial-date')).toHaveTextContent('01/03/2026');
  rerender(<Calendar.RangedCalendar onSelectedDates={onSelectedDates} todayDateFromBothsDates />);
  press('2026-03-12');
  expect(told()).toEqual(['2026-03-12', '2026-03-12']);
});

describe('the month dialog', () => {
  const open = (props: Partial<Parameters<typeof Calendar.MonthYearCalendarModal>[0]> = {}) => {
    const calls: string[] = [];
    render(
      <Calendar.MonthYearCalendarModal
        visible
        selectedDate={new Date(2024, 1, 29)}
        handleChangeMonth={(date) => calls.push(date.toDateString())}
        onDismiss={() => calls.push('closed')}
        {...props}
      />,
    );
    return calls;
  };
  const pressButton = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

  test('keeps the month when the year has a shorter one, and hands it over on apply', () => {
    const calls = open();
    pressButton('Fevereiro 2024');
    pressButton('2023');
    expect(screen.getByRole('button', { name: 'Fevereiro 2023' })).toBeTruthy();
    expect(screen.queryByRole('button', { name: '2027' })).toBeNull();
    pressButton('Aplicar');
    expect(calls).toEqual(['Tue Feb 28 2023', 'closed']);
  });

  test('clears to today, unless the screen clears by itself', () => {
    const calls = open();
    pressButton('Limpar');
    expect(calls).toEqual(['closed']);
    expect(screen.getByRole('button', { name: 'Março 2026' })).toBeTruthy();
    screen.unmount();
    const onClear = jest.fn();
    expect(open({ onClear })).toEqual([]);
    pressButton('Limpar');
    expect(onClear).toHaveBeenCalledTimes(1);
  });
});
