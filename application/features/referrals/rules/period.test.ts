import { lastThreeMonths } from './period';

test.each([
  [new Date(2026, 3, 15), '2026-01-15', '2026-04-15'],
  [new Date(2026, 4, 31), '2026-02-28', '2026-05-31'],
  [new Date(2026, 0, 10, 23, 59), '2025-10-10', '2026-01-10'],
])('on %s the referrals since %s are listed', (today, dtInicio, dtFim) =>
  expect(lastThreeMonths(today)).toEqual({ dtInicio, dtFim }),
);
