import { dueTime, FinancialInvoiceStatusEnum, type Obligation } from '@/features/home-data';

const { OPEN, EXPIRED, IN_NEGOTIATION, PAYED } = FinancialInvoiceStatusEnum;

const LATE_DAYS = 5;

export const isLate = ({ linhaDigitavel }: Obligation) => (linhaDigitavel?.qtDiasAtraso ?? 0) >= LATE_DAYS;

/** Overdue or in negotiation. */
export const countOverdue = (bills: readonly Obligation[]) =>
  bills.filter(({ status }) => status === EXPIRED || status === IN_NEGOTIATION).length;

/** The first of the open bills, if it is due before this one. */
export function olderBill(bill: Obligation, openBills: readonly Obligation[]): Obligation | undefined {
  const [oldest] = openBills;
  return oldest && dueTime(oldest) < dueTime(bill) ? oldest : undefined;
}

/** What the details of a bill offer. `canDownloadRegional` counts for bills of the regional operator only. */
export function offersOf(bill: Obligation, canDownloadRegional: boolean) {
  const { status, flMigracao, flTavernio, linhaDigitavel, cdObrigacao, downloadLink } = bill;
  const hasCode = Boolean(linhaDigitavel?.cdBarra);
  const isToPay = status === OPEN || status === EXPIRED;
  const isUnavailable = !flMigracao && !hasCode && status !== PAYED && status !== IN_NEGOTIATION;
  const hasOwnDocument = isToPay && !isUnavailable && cdObrigacao !== undefined;
  return {
    isUnavailable,
    hasPaymentCode: isToPay && hasCode && !flMigracao && flTavernio === true,
    hasDocument: flTavernio ? canDownloadRegional && Boolean(downloadLink) : flMigracao || hasOwnDocument,
  };
}
