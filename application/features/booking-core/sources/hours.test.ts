import { toDays, writtenDate } from './hours';

test.each([
  ['05/03/2026 14:30:00', '05/03/2026 14:30:00'],
  ['05/03/2026T14:30:00-03:00', '05/03/2026 14:30:00'],
  ['2026-03-05T14:30:00', '05/03/2026 14:30:00'],
  ['2026-03-05T14:30:00-03:00', '05/03/2026 14:30:00'],
  ['2026-03-05T17:30:00Z', '05/03/2026 14:30:00'],
  ['2026-03-05T17:30:00+00:00', '05/03/2026 14:30:00'],
  ['a combinar', undefined],
])('%s is %s by the clock of Brasília', (given, written) => expect(writtenDate(given)).toBe(written));

test('what is no day hides none that is free, whichever way that is written', () => {
  const days = ['29/12/2026', 'a definir', null, '2026-12-27', '31/02/2027', '29/12/2026', '28/12/2026 00:00:00', ''];
  expect(toDays({ statusCode: 200, body: days })).toEqual(['27/12/2026', '28/12/2026', '29/12/2026']);
  expect(toDays({ statusCode: 200, body: [] })).toEqual([]);
});
