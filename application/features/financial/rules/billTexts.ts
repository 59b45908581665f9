import { getMonthName, getYearFromDateString } from '@/core/utils';
import type { Obligation } from '@/features/home-data';

/** "Março/2024", the month that a bill is for; the due date serves where that is not known. */
export function billMonth({ dtPrevista, dtVencimento }: Obligation): string {
  const date = [dtPrevista, dtVencimento].find((text) => getMonthName(text));
  return date ? `${getMonthName(date)}/${getYearFromDateString(date)}` : '';
}

/** "1234,50"; nothing for a bill without an amount. */
export function billAmount({ vlObrigacao }: Obligation): string {
  const amount = Number(vlObrigacao);
  return amount ? amount.toFixed(2).replace('.', ',') : '';
}
