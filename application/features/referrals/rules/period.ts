import { latestDate } from '@/core/device';
import { dayFirst, toDay } from '@/core/utils';

/** Its first and last day, "yyyy-MM-dd". */
export type ReferralPeriod = Record<'dtInicio' | 'dtFim', string>;

/** The last three months, up to today: no list shows an older referral. */
export function lastThreeMonths(today = latestDate()): ReferralPeriod {
  const [year, month] = [today.getFullYear(), today.getMonth() - 3];
  const lastDay = new Date(year, month + 1, 0).getDate();
  return { dtInicio: toDay(new Date(year, month, Math.min(today.getDate(), lastDay))), dtFim: toDay(today) };
}

/** "15/01/2026 a 15/04/2026" */
export const periodText = ({ dtInicio, dtFim }: ReferralPeriod) => [dtInicio, dtFim].map(dayFirst).join(' a ');
