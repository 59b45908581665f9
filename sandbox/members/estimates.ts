// What the members of a contract have asked a reimbursement to be worked out for.
import { inDays } from '../frame/dates';
import { kept } from '../frame/route';
import type { Plan } from './types';

export interface Estimate {
  protocol: string;
  protocolCode: number;
  request: string;
  requestCode: number;
  /** The patient's card. */
  patient: string;
  askedOn: Date;
  /** 1 registered, 3 too, 4 cancelled, 5 denied, 6 in analysis, 7 ready. */
  situation: number;
  /** Under which the member service knows it. */
  serviceProtocol?: string;
  /** As the app has sent it; nothing of former ones. */
  asked?: Record<'patientName' | 'modality' | 'modalityCode' | 'description' | 'email' | 'phoneNumber', string>;
  /** Worked out at once. */
  procedure?: { code: string; cents: number };
  files: { code: number; name: string; size: number }[];
}

const numbered = (place: number) => ({
  protocol: String(250_000_000_001 + place),
  protocolCode: 830_001 + place,
  request: String(250_000_000_501 + place),
  requestCode: 930_001 + place,
  files: [],
});

const inTurn = [1, 6, 7, 5, 4, 3];

/** In the order in which they were asked for. */
export const estimates = kept(({ members, contract }: Plan): Estimate[] => {
  const former = (patient: string, place: number, days: number): Estimate => ({
    ...numbered(place),
    patient,
    askedOn: inDays(-days),
    situation: inTurn[place % inTurn.length] ?? 1,
    serviceProtocol: place % 4 === 3 ? undefined : `36825${contract}${String(place).padStart(4, '0')}`,
  });
  const [holder = ''] = members.map(({ code }) => code);
  switch (members[0]?.account.key) {
    case 'everyday':
      return Array.from({ length: 23 }, (_, place) => former(holder, place, place * 6)).reverse();
    case 'family':
      return members.map(({ code }, place) => former(code, place + 2, place * 3 + 4)).reverse();
    default:
      return [];
  }
});

export function addEstimate(plan: Plan, patient: string, asked: Estimate['asked']): Estimate {
  const list = estimates(plan);
  const place = list.reduce((last, { protocolCode }) => Math.max(last, protocolCode - 830_000), 0);
  const estimate = { ...numbered(place), patient, asked, askedOn: new Date(), situation: 1 };
  list.push(estimate);
  return estimate;
}
