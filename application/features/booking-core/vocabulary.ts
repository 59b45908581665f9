import { SchedulingType } from '@/core/vocabulary';

/** The kinds of appointments that members can book. */
export type BookingKind = Exclude<SchedulingType, 'URGENCY' | 'SCRIPT'>;

export const NetworkType = {
  /** A unit of the group. Members book it in the app. */
  InternalizedNetwork: 1,
  /** A unit of a partner. Members have to call it. */
  SupportNetwork: 2,
} as const;
export type NetworkType = (typeof NetworkType)[keyof typeof NetworkType];

/** What kind of place a search is for. */
export const TypeLocalEnum = { CITY: 'CIDADE', ZONE: 'ZONA', COORDINATE: 'COORDENADAS' } as const;

/**
 * The parts of a day. ALL means that the member has chosen the whole day, and undefined that they have chosen nothing.
 */
export const ShiftOptionCodeEnum = { ALL: 'ALL', MORNING: 'M', AFTERNOON: 'T', NIGHT: 'N' } as const;
export type ShiftOptionCodeEnum = (typeof ShiftOptionCodeEnum)[keyof typeof ShiftOptionCodeEnum];

/** The values of `cdRetorno`: why a specialty with several sessions can't be booked. */
export const PsycotherapyErrorCdRetorno = {
  PRIOR_AUTHORIZATION_REQUIRED: 2,
  ALL_AVAILABLE_APPOINTMENTS_SCHEDULED: 3,
  LAST_CONSULTATION_INTERVAL: 4,
} as const;
export type PsycotherapyErrorCdRetorno = (typeof PsycotherapyErrorCdRetorno)[keyof typeof PsycotherapyErrorCdRetorno];

export const isPsychotherapyError = (code?: number): code is PsycotherapyErrorCdRetorno =>
  Object.values<number | undefined>(PsycotherapyErrorCdRetorno).includes(code);
/** Whether the member needs a referral or an authorization. Otherwise they only have to choose another day. */
export const newRulesPsychotherapy = (code?: number): boolean =>
  isPsychotherapyError(code) && code !== PsycotherapyErrorCdRetorno.LAST_CONSULTATION_INTERVAL;

/** The programmes for pregnant members and for newborns. Each city has at most one of them. */
export const ProgramTypeEnum = { MORVENTA: 'MORVENTA', ALBENIRA: 'ALBENIRA' } as const;
export type ProgramTypeEnum = (typeof ProgramTypeEnum)[keyof typeof ProgramTypeEnum];

/**
 * The code of dental surgery. Two of its appointments are only for the same if their sub-specialties are the same, too.
 */
export const DENTAL_SURGERY = 526;

/** The title by which members see a booked specialty. */
export function ConvertTitleSpacialty(specialty: string, code: number, subSpecialty?: string): string {
  if (!subSpecialty) return specialty;
  return code === DENTAL_SURGERY ? `${specialty} - ${subSpecialty}` : subSpecialty;
}
