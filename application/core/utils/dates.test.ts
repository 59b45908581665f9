import * as module from './dates';
import { formatLength, sortArray, sortDataByDateOrder } from './lists';
import * as reserved from '../reserved';

const dates = { ...module, ...reserved };

test.each([
  ['yearFirst', '05/03/2024', '2024-03-05'],
  ['yearFirst', '05/03/2024 - 14:30', '2024-03-05'],
  ['dayFirst', '2024-03-05', '05/03/2024'],
  ['dayFirst', '05-03-2024', '05/03/2024'],
  ['dayFirst', '05/03/2024', '05/03/2024'],
  ['getDayName', '05/03/2024', 'Terça-feira'],
  ['getMonthName', '05/03/2024', 'Março'],
  ['getMonthName', '31/02/2024', undefined],
  ['getMonthName', '', undefined],
  ['getYearFromDateString', '05/03/2024', '2024'],
  ['getLongDateFormat', '05/03/2024', '05 de Março de 2024'],
  ['formatUtcDate', '10/03/2025T14:30:00-03:00', '10/03/2025 - 14:30'],
  ['formatUtcDate', 'aa/bb/ccccT14:30', 'aa/bb/cccc - 14:30'],
] as const)('%s of "%s" is "%s"', (name, text, result) => {
  expect(dates[name](text)).toBe(result);
});

test('a date text keeps its day when a date is made of it', () => {
  expect(dates.readDate('01/03/2024')).toEqual(new Date(2024, 2, 1));
  const moment = dates.readDate('05/03/2024 14:30:00');
  expect(dates.writeDate(moment)).toBe('05/03/2024');
  expect(dates.toDay(moment)).toBe('2024-03-05');
  expect(dates.writeMoment(moment)).toBe('Terça-feira, 05/03/2024 às 14:30');
  expect(dates.formatDateTimeWithText('05/03/2024 14:30:00', 'às')).toBe('05/03/24 às 14:30');
});

test('times of the back end are in UTC−3, on any phone', () => {
  expect(dates.readMoment('05/03/2024T14:30:00-03:00').toISOString()).toBe('2024-03-05T17:30:00.000Z');
  expect(dates.readMoment('05/03/2024T14:30:00-3:00').toISOString()).toBe('2024-03-05T17:30:00.000Z');
  expect(dates.readMoment('05/03/2024T14:30')).toEqual(new Date(2024, 2, 5, 14, 30));
  expect(dates.readDate('05/03/2024T14:30:59-03:00')).toEqual(new Date(2024, 2, 5, 14, 30, 59));

  const shown = dates.formatUtcDate('31/12/2024T23:30', true);
  const moment = new Date(Date.UTC(2025, 0, 1, 2, 30));
  expect(dates.readDate(shown.replace(' - ', ' '))).toEqual(moment);
  expect(dates.formatUtcDate('aa/bb/ccccT14:30', true)).toBe('Data inválida');
  expect(dates.formatUtcDate('10/03/2025Tx', true)).toBe('Data inválida');
});

test('long dates are read back out of a sentence', () => {
  expect(dates.parseDateFromString('Vence em 10 de Abril de 2025.')).toEqual(new Date(2025, 3, 10));
  expect(dates.parseDateFromString(dates.getLongDateFormat('05/03/2024'))).toEqual(new Date(2024, 2, 5));
  expect(dates.parseDateFromString('31 de Fevereiro de 2024')).toEqual(new Date(2024, 2, 2));
  expect(dates.parseDateFromString('10 de abril de 2025')).toBeNull();
});

test('dates are written in another pattern, and what is no date stays', () => {
  expect(dates.formatDateString('2024-03-05', 'yyyy-MM-dd', 'dd/MM/yyyy')).toBe('05/03/2024');
  expect(dates.formatDateString('05/03/2024', 'P', 'yyyy')).toBe('2024');
  expect(['', undefined, null, 'a definir'].map((text) => dates.formatDateString(text, 'yyyy-MM-dd', 'P'))).toEqual([
    '',
    '',
    '',
    'a definir',
  ]);
});

test("the back end's date-time form", () => {
  const good = [
    '05/03/2024T14:30',
    '05/03/2024T14:30:00',
    '05/03/2024T14:30:00-03:00',
    '05/03/2024T14:30:00Z',
    '99/99/9999T99:99',
  ];
  const bad = ['05/03/2024 14:30', '2024-03-05T14:30', '05/03/2024T14:30:00-0300'];
  expect(good.filter(dates.isDateTime)).toEqual(good);
  expect(bad.filter(dates.isDateTime)).toEqual([]);
});

test('lists are sorted by name and by day of attendance', () => {
  const places = ['b', 'A  x', 'a', 'Á'].map((name) => ({ name }));
  const names = sortArray({ array: places, propForSorting: 'name' }).map(({ name }) => name);
  expect(names).toEqual(['A x', 'a', 'b', 'Á']);
  expect(places[1]).toEqual({ name: 'A  x' });
  expect(sortArray({ array: [1, 10, 9], isAscendingOrder: false })).toEqual([10, 9, 1]);

  const visits = ['02/01/2024', '01/02/2024', '31/12/2023'].map((attendance_date) => ({ attendance_date }));
  const days = (order: string) => sortDataByDateOrder([...visits], order).map((visit) => visit.attendance_date);
  expect(days('oldest')).toEqual(['31/12/2023', '02/01/2024', '01/02/2024']);
  expect(days('newest')).toEqual(['01/02/2024', '02/01/2024', '31/12/2023']);
  expect([0, 5, 10].map(formatLength)).toEqual(['0', '05', '10']);
});
