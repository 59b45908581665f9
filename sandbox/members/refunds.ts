// What the members of a contract ask money back for.
import { inDays } from '../frame/dates';
import { kept } from '../frame/route';
import type { Plan } from './types';

export interface Session {
  procedureCode: string;
  sequence: number;
  /** dd/MM/yyyy */
  day: string;
  cents: number;
  specialty: string;
}

export interface Receipt {
  number: string;
  code: string;
  /** As the app sent it. */
  data: Record<string, unknown>;
  files: { code: number; name: string; size: number }[];
  sessions: Session[];
}

/** Registered, cancelled, denied, in analysis, approved, paid. */
export type Situation = 1 | 4 | 5 | 6 | 7 | 8;

export interface Refund {
  protocol: string;
  code: string;
  /** Of the person whose receipt came first. */
  patient: string;
  receipts: Receipt[];
  /** Nothing while it was not sent. */
  sentOn?: Date;
  /** Without it, the request is registered. */
  situation?: Situation;
  /** Where the member asked for it. Without it, in the app; with "", the answer leaves it out. */
  source?: string;
  /** Given if this request only adds documents to another one of the same protocol. */
  supplementOf?: { request: string; observations: string };
}

const providers = ['HELENA PRADO', 'CLINICA AURORA', 'RUI BASTOS'];

/** A refund of former days with its receipts, whose numbers count on from `firstRequest`. */
function formerRefund(
  patient: string,
  number: number,
  days: number,
  situation: Situation,
  { firstRequest = number + 100, receipts = 1 } = {},
): Refund {
  return {
    protocol: String(number),
    code: String(820_000 + (number % 1000)),
    patient,
    sentOn: inDays(-days),
    situation,
    source: number % 10 === 4 ? '' : number % 3 === 0 ? 'Central de atendimento' : undefined,
    receipts: Array.from({ length: receipts }, (_, place) => ({
      number: String(firstRequest + place),
      code: String((firstRequest + place) % 10_000_000),
      data: {
        professionalData: { providerName: providers[place % providers.length] },
        financialData: { invoiceNumber: String(4100 + place), invoiceAmount: `${350 + place * 25},50` },
      },
      files: [{ code: number % 10_000_000, name: 'recibo.pdf', size: 20_480 }],
      sessions: [],
    })),
  };
}

const inTurn: Situation[] = [1, 6, 7, 8, 5, 4];

/** What was asked for, in the order in which it was. */
export const refunds = kept(({ members }: Plan): Refund[] => {
  const [holder, dependant] = members.map(({ code }) => code) as [string, string?];
  const former = (patient: string, count: number) =>
    Array.from({ length: count }, (_, place) =>
      formerRefund(patient, 260_000_000_001 + place, place * 5, inTurn[place % 6] as Situation),
    ).reverse();
  switch (members[0]?.account.key) {
    case 'everyday':
      return former(holder, 45);
    case 'family':
      return former(dependant ?? holder, 3);
    case 'dependantLeft':
      return [
        formerRefund(holder, 260_000_000_300, 60, 1, { firstRequest: 260_000_000_301 }),
        formerRefund(holder, 260_000_000_200, 20, 1, { firstRequest: 260_000_000_201, receipts: 7 }),
      ];
    default:
      return [];
  }
});

/** Twelve digits, different in each contract. */
const numberOf = ({ contract }: Plan, place: number) => `${contract}${String(place).padStart(4, '0')}`;

/** One that is not sent yet; with a protocol of its own unless it is given one. */
export function addRefund(plan: Plan, news: Pick<Refund, 'patient'> & Partial<Refund>): Refund {
  const list = refunds(plan);
  const place = list.length + 1;
  const refund = { protocol: numberOf(plan, place), code: String(810_000 + place), receipts: [], ...news };
  list.push(refund);
  return refund;
}

export function addReceipt(plan: Plan, refund: Refund, data: Receipt['data']): Receipt {
  const place = refunds(plan).reduce((count, { receipts }) => count + receipts.length, 1);
  const number = numberOf(plan, 5000 + place);
  const receipt = { number, code: String(910_000 + place), data, files: [], sessions: [] };
  refund.receipts.push(receipt);
  return receipt;
}

/** Whether these are contacts. Where the app could not load any, it sends both empty. */
export const areContacts = (email: string, phone: string): boolean =>
  (email === '') === (phone === '') && /^(\d{10,11})?$/.test(phone);
