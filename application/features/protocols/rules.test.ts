import { toCalendarDay } from '@/design-system';

import type { ConsultedProtocol } from './ConsultingProtocolsService';
import { applyFilter, countChanges, filterDefaultValues, optionsOf } from './rules/filter';
import { hasTrail } from './rules/hasTrail';
import { lastSelectableDay, periodOf } from './rules/period';

test.each([
  [new Date(2026, 4, 31), {}, '28/02/2026', '31/05/2026'],
  [new Date(2024, 4, 31, 23, 59), {}, '29/02/2024', '31/05/2024'],
  [
    new Date(2026, 11, 17),
    { initialDate: toCalendarDay('2026-01-10'), finalDate: toCalendarDay('2026-02-01') },
    '10/01/2026',
    '01/02/2026',
  ],
])('on %s the period %j is asked for from %s to %s', (today, chosen, initialDate, finalDate) => {
  expect(periodOf(chosen, today)).toEqual({ initialDate, finalDate });
});

test.each([
  [undefined, undefined, '2026-12-17'],
  ['2026-01-10', undefined, '2026-04-09'],
  ['2026-11-20', undefined, '2026-12-17'],
  ['2026-01-10', '2026-02-01', '2026-12-17'],
])('a period from %s to %s can be ended until %s', (first, last, limit) => {
  const period = {
    initialDate: first ? toCalendarDay(first) : undefined,
    finalDate: last ? toCalendarDay(last) : undefined,
  };
  expect(lastSelectableDay(period, new Date(2026, 11, 17, 12))).toBe(limit);
});

const protocol = (registro: number, tipoProtocolo: string, dtAtendimento: string, more = {}): ConsultedProtocol => ({
  registro: String(registro),
  nuRegistro: String(registro),
  tipoProtocolo,
  motivo: 1,
  statusDescricao: 'EM ANDAMENTO',
  dtAtendimento,
  ...more,
});
const protocols = [
  protocol(1, 'SAC', '01/12/2026 10:00'),
  protocol(2, 'OUVIDORIA', ''),
  protocol(3, 'REDE', '02/01/2026 10:00', { statusDescricao: 'Concluída' }),
  protocol(4, 'SAC', '01/12/2026 10:00'),
  protocol(5, 'OUVIDORIA', '01/12/2026 10:01'),
];

test.each([
  [{}, '5 1 4 3 2', 0],
  [{ sort: 'Mais antigas' }, '3 1 4 5 2', 1],
  [{ sort: 'Mais antigas', protocolType: 'OUVIDORIA' }, '5 2', 2],
  [{ protocolType: 'SAC', status: 'Concluída' }, '', 2],
])('the filter %j leaves %s', (changes, numbers, count) => {
  const filter = { ...filterDefaultValues, ...changes };
  expect(
    applyFilter(protocols, filter)
      .map(({ registro }) => registro)
      .join(' '),
  ).toBe(numbers);
  expect(countChanges(filter)).toBe(count);
});

test('what can be chosen is what there is, in its order', () => {
  expect(optionsOf(protocols)).toMatchObject({
    type: ['Todos', 'SAC', 'OUVIDORIA', 'REDE'],
    status: ['Todos', 'EM ANDAMENTO', 'Concluída'],
  });
  expect(optionsOf([])).toMatchObject({ type: [], status: [] });
});

test.each([
  ['FINANCEIRO', 3, true],
  ['REDE', 56, true],
  ['REDE', 12, false],
])('of a %s protocol with the reason %s there is a trail: %s', (type, motivo, expected) => {
  expect(hasTrail(protocol(1, type, '', { motivo }))).toBe(expected);
});
