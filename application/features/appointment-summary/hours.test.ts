import { SchedulingType } from '@/core/vocabulary';

import { formattedHour, momentAt } from './hours';

const { health, teleconsultation, odonto, exam } = SchedulingType;
const here = (iso: string) => new Date(iso).toLocaleTimeString('pt-BR', { hour: '2-digit', minute: '2-digit' });

test.each([
  [health, '25/12/2024T22:30:00-03:00', '22:30'],
  [health, '25/12/2024T22:30:00+09:00', '22:30'],
  [health, '2024-12-25 22:30:00', '22:30'],
  [teleconsultation, '25/12/2024T14:30:00-03:00', here('2024-12-25T17:30:00Z')],
  // They are written by the clock of Brasília, whatever stands behind them.
  [teleconsultation, '25/12/2024T14:30:00Z', here('2024-12-25T17:30:00Z')],
  [teleconsultation, '25/12/2024T14:30', here('2024-12-25T17:30:00Z')],
  [odonto, '08:15', '08:15'],
  [exam, '25/12/2024T08:30:00', '25/12/2024T08:30:00'],
])('%s %s shows as %s', (type, hour, shown) => expect(formattedHour(type, hour)).toBe(shown));

test.each([
  ['CE', '2024-12-25T17:30:00Z'],
  ['AM', '2024-12-25T18:30:00Z'],
  ['', '2024-12-25T17:30:00Z'],
])("half past two at a clinic in '%s', from wherever it is saved", (state, moment) =>
  expect(momentAt(state, new Date(2024, 11, 25, 14, 30))).toEqual(new Date(moment)),
);
