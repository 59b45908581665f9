import { code, day, list, object, optional, text, withDefault, type ValueOf } from '@/core/fields';
import { readAnswer } from '@/core/http';
import { dueTime, FinancialInvoiceStatusEnum, pendingBill, toObligation, type Obligation } from '@/features/home-data';

import { FinancialService } from './FinancialService';

const paidBill = object({
  /** "dd/MM/yyyy" */
  dtVencimento: optional(day),
  /** As Brazilians write it: "1.234,50". */
  vlObrigacao: withDefault(text, ''),
  mes: optional(text),
  dtPagamento: optional(day),
});

/** The bills still to be paid. */
export async function getObligationsList(): Promise<Obligation[]> {
  const bills = readAnswer(await new FinancialService().getObligationsList(), list(pendingBill), 'bills') ?? [];
  return bills.map(toObligation);
}

/** The years with payments, the latest last. */
export async function getPaymentsHistoryYear(showCurrentYear: boolean) {
  const answer = await new FinancialService().getPaymentsHistoryYear(showCurrentYear);
  return readAnswer(answer, list(object({ ano: code })), 'years') ?? [];
}

const paidObligation = ({ dtVencimento, vlObrigacao, mes, dtPagamento }: ValueOf<typeof paidBill>): Obligation => ({
  dtVencimento,
  vlObrigacao: vlObrigacao.replaceAll('.', '').replace(',', '.'),
  mes,
  dtPagamento,
  status: FinancialInvoiceStatusEnum.PAYED,
});

/** The bills of a year, open ones included, the latest first. */
export async function getPaymentsHistory({ exercicio }: { exercicio: string }): Promise<Obligation[]> {
  const [open, paid] = await Promise.all([
    getObligationsList(),
    new FinancialService()
      .getPaymentsHistory({ exercicio })
      // A year without bills is not found.
      .then((answer) => readAnswer(answer, list(paidBill), 'paid bills', [204, 404]) ?? []),
  ]);
  const isOfYear = ({ dtPrevista, dtVencimento }: Obligation) =>
    (dtPrevista || dtVencimento)?.split('/')[2] === exercicio;
  return [...open.filter(isOfYear), ...paid.map(paidObligation)].sort((a, b) => dueTime(b) - dueTime(a));
}
