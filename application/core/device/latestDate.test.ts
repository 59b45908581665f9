import { toDay } from '@/core/utils';

import { latestDate } from './latestDate';

test.each([
  ['Fortaleza', 180, '2026-12-31'],
  ['Rio Branco', 300, '2027-01-01'],
  ['Lisbon', 0, '2026-12-31'],
])('at 22:30 in %s, lists reach up to the day that the back end writes', (_, offset, day) => {
  const evening = new Date(2026, 11, 31, 22, 30);
  evening.getTimezoneOffset = () => offset;
  expect(toDay(latestDate(evening))).toBe(day);
});
