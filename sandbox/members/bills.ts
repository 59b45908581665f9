// One account of bills for each contract: it feeds the home, the list, the history and the documents.
import { brazilianDay, inDays } from '../frame/dates';
import { documentAddress } from '../frame/pages';
import { kept } from '../frame/route';
import type { Plan } from './types';

interface Bill {
  code: string;
  due: Date;
  /** In the month that it is for, where that is another than that of the due date. */
  expected?: Date;
  amount: number;
  status: 'Aberto' | 'Vencido' | 'Em Negociação' | 'Pago';
  paidOn?: Date;
  /** Nobody has made out its payment code yet. */
  isWithoutCode?: boolean;
  /** Of a contract that came from a partner. */
  migrated?: { partnerCode?: string; partnerBill?: string; hasLink?: boolean };
}

function bill(plan: Plan, place: number, days: number, details: Partial<Bill> = {}): Bill {
  return {
    code: `${plan.contract}${String(place).padStart(2, '0')}`,
    due: inDays(days),
    amount: 486.9,
    status: days < 0 ? 'Vencido' : 'Aberto',
    ...details,
  };
}

/** Open, late and paid bills; none where a company or an administrator pays. */
export const bills = kept((plan: Plan): Bill[] => {
  const key = plan.members[0]?.account.key;
  const paid = Array.from({ length: 14 }, (_, index) =>
    bill(plan, index + 10, -40 - index * 30, {
      status: 'Pago',
      amount: index < 6 ? 486.9 : 451.3,
      paidOn: inDays(-42 - index * 30),
    }),
  );
  if (key === 'nothingYet' || key === 'regionalWithoutBills' || plan.cancelledOn) return [];
  if (key === 'regionalWithBill') return [bill(plan, 1, 12)];
  if (key === 'migratedBills') {
    return [
      bill(plan, 1, -8, { migrated: { partnerCode: 'PR7288', partnerBill: '880011' } }),
      bill(plan, 2, 6, { migrated: { partnerCode: 'PR7288', partnerBill: '880012' } }),
      bill(plan, 3, 36, { migrated: { hasLink: true } }),
    ];
  }
  if (!plan.hiring.includes('INDIVIDUAL')) return [];
  const late = plan.suspended
    ? [bill(plan, 3, -65, { status: 'Em Negociação' }), bill(plan, 1, -35)]
    : key === 'everyday'
      ? [bill(plan, 1, -6, { amount: 1512.4 })]
      : [];
  const next = key === 'everyday' ? [bill(plan, 3, 40, { isWithoutCode: true })] : [];
  const ofLastMonth = key === 'everyday' ? { expected: inDays(9 - 31) } : {};
  return [...late, bill(plan, 2, 9, ofLastMonth), ...next, ...paid];
});

/** The line that a bank reads: 47 digits in their groups. */
function paymentLine({ code, amount }: Bill): string {
  const tail = String(Math.round(amount * 100)).padStart(10, '0');
  const body = code.padStart(10, '0');
  return `34191.${body.slice(0, 5)} ${body.slice(5, 10)}.140147 27500.140008 6 9912${tail}`;
}

export function billRecord(entry: Bill, host: string | undefined) {
  const { code, due, expected = due, amount, status, migrated, isWithoutCode } = entry;
  const daysLate = Math.max(0, Math.round((Date.now() - due.getTime()) / (24 * 60 * 60 * 1000)));
  const [, m = '', year = ''] = brazilianDay(expected).split('/');
  return {
    cdObrigacao: code,
    status,
    dtPrevista: brazilianDay(expected),
    dtCompInicio: `01/${m}/${year}`,
    dtCompFim: `${new Date(Number(year), Number(m), 0).getDate()}/${m}/${year}`,
    mes: m,
    flMigracao: Boolean(migrated),
    ...(migrated && {
      cdEmpresaParceira: migrated.partnerCode,
      cdObrigacaoOrigem: migrated.partnerBill,
      urlBoletoMigrado: migrated.hasLink && documentAddress(host, `Boleto ${code}`, `Vencimento ${brazilianDay(due)}`),
    }),
    ...(!isWithoutCode && {
      linhaDigitavel: {
        cdBarra: paymentLine(entry),
        qtDiasAtraso: daysLate,
        dtVencimento: brazilianDay(due),
        vlObrigacao: amount,
      },
    }),
  };
}
