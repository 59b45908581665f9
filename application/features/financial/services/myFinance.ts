import { amount, code, day, list, object, optional, text } from '@/core/fields';
import { FailedAnswer, readAnswer } from '@/core/http';
import { HttpStatusCode } from '@/core/vocabulary';
import { dueTime, FinancialInvoiceStatusEnum, pendingBills, toObligation, type Obligation } from '@/features/home-data';

import { FinancialService } from './FinancialService';

const paidBill = object({
  /** "dd/MM/yyyy" */
  dtVencimento: optional(day),
  vlObrigacao: optional(amount),
  mes: optional(text),
  dtPagamento: optional(day),
});

/** The bills still to be paid. */
export async function getObligationsList(): Promise<Obligation[]> {
  const bills = readAnswer(await new FinancialService().getObligationsList(), pendingBills, 'bills') ?? [];
  return bills.map(toObligation);
}

/** The years with payments, the latest last. Nothing if the back end names none. */
export async function getPaymentsHistoryYear(showCurrentYear: boolean) {
  const answer = await new FinancialService().getPaymentsHistoryYear(showCurrentYear);
  return readAnswer(answer, list(object({ ano: code })), 'years');
}

/** The bills of a year, the latest first. Open ones are left out if the back end refuses them. */
export async function getPaymentsHistory({ exercicio }: { exercicio: string }): Promise<Obligation[]> {
  const [open, paid] = await Promise.all([
    getObligationsList().catch((error: unknown): Obligation[] => {
      if (error instanceof FailedAnswer && error.statusCode === HttpStatusCode.serverError) throw error;
      return [];
    }),
    new FinancialService()
      .getPaymentsHistory({ exercicio })
      // A year without bills is not found.
      .then((answer) => readAnswer(answer, list(paidBill), 'paid bills', [204, 404]) ?? []),
  ]);
  const paidBills = paid.map((bill): Obligation => ({ ...bill, status: FinancialInvoiceStatusEnum.PAYED }));
  const isOfYear = ({ dtPrevista, dtVencimento }: Obligation) =>
    (dtPrevista || dtVencimento)?.split('/')[2] === exercicio;
  return [...open.filter(isOfYear), ...paidBills].sort((a, b) => dueTime(b) - dueTime(a));
}
