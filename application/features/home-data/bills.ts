import {
  amount,
  code,
  day,
  flag,
  listOfEach,
  number,
  object,
  oneOf,
  optional,
  text,
  withDefault,
  word,
  type ValueOf,
} from '@/core/fields';
import { readDate } from '@/core/utils';

/** A bill's state, as the back end writes it. */
export const FinancialInvoiceStatusEnum = {
  OPEN: 'Aberto',
  IN_NEGOTIATION: 'Em Negociação',
  EXPIRED: 'Vencido',
  PAYED: 'Pago',
} as const;

/** A bill as the screens read it; which fields it has depends on where it comes from. */
export interface Obligation {
  cdObrigacao?: string | number;
  /** A value of `FinancialInvoiceStatusEnum`. */
  status?: string;
  /** "dd/MM/yyyy" */
  dtVencimento?: string;
  vlObrigacao?: number | string;
  linhaDigitavel?: { cdBarra?: string; qtDiasAtraso?: number };
  dtPrevista?: string;
  mes?: string;
  dtCompInicio?: string;
  dtCompFim?: string;
  flMigracao?: boolean;
  cdEmpresaParceira?: string;
  cdObrigacaoOrigem?: string | number;
  urlBoletoMigrado?: string;
  /** Whether it is a bill of the regional operator. */
  flTavernio?: boolean;
  downloadLink?: string;
  /** Only of bills that are paid. */
  dtPagamento?: string;
}

const paymentData = object({
  cdBarra: optional(word),
  qtDiasAtraso: optional(number),
  dtVencimento: optional(day),
  vlObrigacao: optional(amount),
});

/** A pending bill as the back end sends it: due date and amount stand beside the payment code, or are missing with it. */
const pendingBill = object({
  cdObrigacao: optional(code),
  status: optional(oneOf(FinancialInvoiceStatusEnum)),
  linhaDigitavel: withDefault(paymentData, {}),
  dtPrevista: optional(day),
  mes: optional(text),
  dtCompInicio: optional(day),
  dtCompFim: optional(day),
  flMigracao: optional(flag),
  cdEmpresaParceira: optional(text),
  cdObrigacaoOrigem: optional(code),
  urlBoletoMigrado: optional(text),
});
export type PendingBill = ValueOf<typeof pendingBill>;

export const pendingBills = listOfEach(pendingBill);

export function toObligation({ linhaDigitavel, ...bill }: PendingBill): Obligation {
  const { dtVencimento, vlObrigacao, ...line } = linhaDigitavel;
  return { ...bill, dtVencimento, vlObrigacao, linhaDigitavel: line };
}

/** Without a due date a bill stands last. */
export const dueTime = ({ dtVencimento = '' }: Obligation): number =>
  readDate(dtVencimento).getTime() || Number.MAX_VALUE;

const { OPEN, EXPIRED, IN_NEGOTIATION } = FinancialInvoiceStatusEnum;
const byUrgency: (string | undefined)[] = [OPEN, EXPIRED, IN_NEGOTIATION];

/** The bill due first; of those due on the same day the one in negotiation, then the overdue one. */
export function getMostPriorityBill(bills: readonly Obligation[]): Obligation | undefined {
  const urgency = ({ status }: Obligation) => byUrgency.indexOf(status);
  return [...bills].sort((a, b) => dueTime(a) - dueTime(b) || urgency(b) - urgency(a))[0];
}
