import { twoDigits } from '@/core/utils';

const dayOf = (date: Date) => [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');

/** The last three months, up to today: no list shows an older referral. */
export function lastThreeMonths(today = new Date()) {
  const [year, month] = [today.getFullYear(), today.getMonth() - 3];
  const lastDay = new Date(year, month + 1, 0).getDate();
  return { dtInicio: dayOf(new Date(year, month, Math.min(today.getDate(), lastDay))), dtFim: dayOf(today) };
}
