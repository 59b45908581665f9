import { SchedulingType } from '@/core/vocabulary';

import { formattedHour } from './hours';

const { health, teleconsultation, odonto, exam } = SchedulingType;
const here = (iso: string) => new Date(iso).toLocaleTimeString('pt-BR', { hour: '2-digit', minute: '2-digit' });

test.each([
  [health, '25/12/2024T22:30:00-03:00', '22:30'],
  [health, '25/12/2024T22:30:00+09:00', '22:30'],
  [health, '2024-12-25 22:30:00', '22:30'],
  [teleconsultation, '25/12/2024T14:30:00-03:00', here('2024-12-25T17:30:00Z')],
  [odonto, '08:15', '08:15'],
  [exam, '25/12/2024T08:30:00', '25/12/2024T08:30:00'],
])('%s %s shows as %s', (type, hour, shown) => expect(formattedHour(type, hour)).toBe(shown));
