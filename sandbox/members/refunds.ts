// What the members of a contract ask money back for.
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

export interface Refund {
  protocol: string;
  code: string;
  /** Of the person whose receipt came first. */
  patient: string;
  receipts: Receipt[];
  /** Nothing while it was not sent. */
  sentOn?: Date;
}

export const refunds = kept((_plan: Plan): Refund[] => []);
