import type { TextKey } from '@/core/translations';

import { centsOf } from '../receipt/amounts';
import type { Option, PatientForm } from '../receipt/records';

interface Entry {
  /** yyyy-MM-dd */
  date: string;
  /** As typed. */
  amount: string;
}

/** What the back end knows a session by. */
export interface SessionKey {
  sequence: number;
  procedureCode: string;
}

/** A session as the back end holds it. */
export interface TherapySession extends Entry, SessionKey {
  /** What it was filed under. */
  specialtyCode: string;
  /** What is being changed and not saved yet. */
  editing?: Entry;
  /** Gone at the back end; its day stays closed to changed sessions. */
  deleted?: boolean;
}

export interface TherapyFormValues {
  specialty: PatientForm['specialty'];
  /** Its value is the code under which the back end files the sessions. */
  typeTherapy: Option | null;
  /** The session that is entered next. */
  sessionFields: Entry;
  sessions: TherapySession[];
}

export interface TherapyRecord {
  id: string;
  formData: TherapyFormValues;
  deleted?: boolean;
}

export const emptyEntry: Entry = { date: '', amount: '' };
export const emptyTherapy: TherapyFormValues = {
  specialty: null,
  typeTherapy: null,
  sessionFields: emptyEntry,
  sessions: [],
};

export const activeOf = <Item extends { deleted?: boolean }>(items: readonly Item[]) =>
  items.filter(({ deleted }) => !deleted);

export const isComplete = ({ date, amount }: Entry) => Boolean(date) && centsOf(amount) > 0;

/** In cents, deleted sessions left out. */
export const totalOf = (sessions: readonly TherapySession[]) =>
  activeOf(sessions).reduce((sum, { amount }) => sum + centsOf(amount), 0);

export const isChanged = ({ editing, date, amount }: TherapySession) =>
  editing !== undefined && (editing.date !== date || centsOf(editing.amount) !== centsOf(amount));

type Faults = Partial<Record<keyof Entry, TextKey>>;

/** What is wrong with the session that is entered. Left empty, it is fine once there are others. */
export function entryFaults({ sessionFields: { date, amount }, sessions }: TherapyFormValues): Faults {
  const others = activeOf(sessions);
  const cents = centsOf(amount);
  const faults: Faults = {};
  if (!date && (others.length === 0 || cents > 0)) {
    faults.date = 'REIMBURSEMENT.THERAPY.ADD_THERAPY.VALIDATIONS.SELECT_VALID_DATE';
  } else if (date && others.some((one) => one.date === date)) {
    faults.date = 'REIMBURSEMENT.THERAPY.ADD_THERAPY.VALIDATIONS.DUPLICATE_DATE';
  }
  if (cents === 0 && (others.length === 0 || date)) {
    faults.amount = 'REIMBURSEMENT.THERAPY.ADD_THERAPY.VALIDATIONS.ENTER_VALID_VALUE';
  } else if (date && cents > 0 && cents <= 2) {
    faults.amount = 'REIMBURSEMENT.VALIDATIONS.COMMON.MIN_TWO_CENTS';
  }
  return faults;
}

/** What is wrong with a changed session. */
export function editFaults({ editing, sequence }: TherapySession, sessions: readonly TherapySession[]): Faults {
  if (!editing) return {};
  return {
    amount: centsOf(editing.amount) === 0 ? 'COMMON.REQUIRED' : undefined,
    date: sessions.some((one) => one.sequence !== sequence && one.date === editing.date)
      ? 'REIMBURSEMENT.THERAPY.ADD_THERAPY.VALIDATIONS.DUPLICATE_DATE'
      : undefined,
  };
}
