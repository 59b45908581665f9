import { convertDateToBR } from '@/core/utils';

/** A pending bill as the home endpoint sends it. */
export interface HomeBill {
  cdObrigacao?: string | number;
  status?: string;
  linhaDigitavel?: { cdBarra?: string; qtDiasAtraso?: number; dtVencimento?: string; vlObrigacao?: number | string };
}

export interface Obligation extends Omit<HomeBill, 'linhaDigitavel'> {
  /** "dd/MM/yyyy" */
  dtVencimento?: string;
  vlObrigacao?: number | string;
  linhaDigitavel?: { cdBarra?: string; qtDiasAtraso?: number };
}

const urgentStatuses = ['Aberto', 'Vencido', 'Em Negociação'];

/** The bill due first; of those due on the same day the one in negotiation, then the overdue one. */
export function mostUrgentBill(bills: readonly HomeBill[]): Obligation | undefined {
  const day = ({ dtVencimento = '' }: Obligation) => convertDateToBR(dtVencimento).getTime() || Number.MAX_VALUE;
  const urgency = ({ status = '' }: Obligation) => urgentStatuses.indexOf(status);
  const [first] = bills
    .map(({ linhaDigitavel = {}, ...bill }): Obligation => {
      const { dtVencimento, vlObrigacao, ...line } = linhaDigitavel;
      return { ...bill, dtVencimento, vlObrigacao, linhaDigitavel: line };
    })
    .sort((a, b) => day(a) - day(b) || urgency(b) - urgency(a));
  return first;
}
