import { list } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { HttpStatusCode } from '@/core/vocabulary';
import { dueTime, FinancialInvoiceStatusEnum, pendingBill, toObligation, type Obligation } from '@/features/home-data';

import { FinancialService, type PaidBill } from './FinancialService';

/** A list that did not come fails; none is an empty one. */
function listOf<Item>({ statusCode, body }: HttpResponse<Item[]>): Item[] {
  if (statusCode === HttpStatusCode.noContent) return [];
  if (statusCode !== HttpStatusCode.ok) throw new Error(`The financial list was answered with ${statusCode}.`);
  return body || [];
}

/** The bills still to be paid. */
export async function getObligationsList(): Promise<Obligation[]> {
  return list(pendingBill)
    .read(listOf(await new FinancialService().getObligationsList()), 'bills')
    .map(toObligation);
}

/** The years with payments, the latest last. */
export async function getPaymentsHistoryYear(showCurrentYear: boolean) {
  return listOf(await new FinancialService().getPaymentsHistoryYear(showCurrentYear));
}

const paidObligation = ({ dtVencimento, vlObrigacao = '', mes, dtPagamento }: PaidBill): Obligation => ({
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
    // A year without bills is not found.
    new FinancialService()
      .getPaymentsHistory({ exercicio })
      .then((answer) => (answer.statusCode === HttpStatusCode.notFound ? [] : listOf(answer))),
  ]);
  const isOfYear = ({ dtPrevista, dtVencimento }: Obligation) =>
    (dtPrevista || dtVencimento)?.split('/')[2] === exercicio;
  return [...open.filter(isOfYear), ...paid.map(paidObligation)].sort((a, b) => dueTime(b) - dueTime(a));
}
