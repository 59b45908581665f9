import { findToday, formatDayName, shiftsOf } from './openingHours';

const day = (nmDiaSemana: string, ...[from, to, from2, to2]: string[]) => ({
  nmDiaSemana,
  hrInicialPrimeiroTurno: from,
  hrFinalPrimeiroTurno: to,
  hrInicialSegundoTurno: from2,
  hrFinalSegundoTurno: to2,
});

test.each([
  [['8:0:00', '12:00'], ['08:00 às 12:00']],
  [
    ['07:30:00', '12:00', '14:00', '18:00'],
    ['07:30 às 12:00', '14:00 às 18:00'],
  ],
  [['08:00', '12:00', '14:00'], ['08:00 às 12:00']],
  [['', '', '13:00', '17:00'], ['13:00 às 17:00']],
  [['08:00'], []],
])('the hours %p read %p', (hours, lines) => {
  expect(shiftsOf(day('SABADO', ...hours))).toEqual(lines);
});

test('today is found in each spelling of its name, the first entry where there are two', () => {
  const days = [day('TERÇA FEIRA'), day('Sabado', '1'), day('SÁBADO', '2'), day('SEGUNDA-FEIRA'), day('terça-feira')];
  expect([findToday(days, 2), findToday(days, 6), findToday(days, 1)]).toEqual([days[0], days[1], undefined]);
  expect(days.map(({ nmDiaSemana }) => formatDayName(nmDiaSemana))).toEqual([
    'Terça-feira',
    'Sábado',
    'Sábado',
    'Segunda-feira',
    'Terça-feira',
  ]);
});
