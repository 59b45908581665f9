import { getMonthName, getYearFromDateString } from '@/core/utils';
import type { Obligation } from '@/features/home-data';

/** "Março/2024", the month that a bill is for; the due date serves where that is not known. */
export function billMonth({ dtPrevista, dtVencimento }: Obligation): string {
  const date = [dtPrevista, dtVencimento].find((text) => getMonthName(text));
  return date ? `${getMonthName(date)}/${getYearFromDateString(date)}` : '';
}

/** What to call a bill beside another one: "dezembro", or its due date where both are for the same month. */
export function billName(bill: Obligation, beside: Obligation): string {
  const [month = '', otherMonth] = [bill, beside].map((one) => billMonth(one).split('/')[0]?.toLowerCase());
  return (month === otherMonth && bill.dtVencimento) || month;
}

/** "1234,50"; nothing for a bill without an amount. */
export function billAmount({ vlObrigacao }: Obligation): string {
  const amount = Number(vlObrigacao);
  return amount ? amount.toFixed(2).replace('.', ',') : '';
}
