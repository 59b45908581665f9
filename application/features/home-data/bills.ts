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

export function mostUrgentBill(bills: HomeBill[]): Obligation | undefined {
  const [first] = bills;
  if (!first) return undefined;
  const { dtVencimento, vlObrigacao, ...linhaDigitavel } = first.linhaDigitavel ?? {};
  return { ...first, dtVencimento, vlObrigacao, linhaDigitavel };
}
