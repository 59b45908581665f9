import { SchedulingType } from '@/core/vocabulary';

/** What can be booked. */
export type BookingKind = Exclude<SchedulingType, 'URGENCY' | 'SCRIPT'>;

export const NetworkType = {
  /** The group's own unit: booked in the app. */
  InternalizedNetwork: 1,
  /** A partner: called by phone. */
  SupportNetwork: 2,
} as const;
export type NetworkType = (typeof NetworkType)[keyof typeof NetworkType];

/** How a search names its place. */
export const TypeLocalEnum = { CITY: 'CIDADE', ZONE: 'ZONA', COORDINATE: 'COORDENADAS' } as const;

/** Part of a day; ALL is a choice of its own, next to none at all. */
export const ShiftOptionCodeEnum = { ALL: 'ALL', MORNING: 'M', AFTERNOON: 'T', NIGHT: 'N' } as const;
export type ShiftOptionCodeEnum = (typeof ShiftOptionCodeEnum)[keyof typeof ShiftOptionCodeEnum];

/** Why a specialty that runs in sessions cannot be booked, as `cdRetorno` says it. */
export const PsycotherapyErrorCdRetorno = {
  PRIOR_AUTHORIZATION_REQUIRED: 2,
  ALL_AVAILABLE_APPOINTMENTS_SCHEDULED: 3,
  LAST_CONSULTATION_INTERVAL: 4,
} as const;
export type PsycotherapyErrorCdRetorno = (typeof PsycotherapyErrorCdRetorno)[keyof typeof PsycotherapyErrorCdRetorno];

export const isPsychotherapyError = (code?: number): code is PsycotherapyErrorCdRetorno =>
  Object.values<number | undefined>(PsycotherapyErrorCdRetorno).includes(code);
/** These need a referral; the remaining one only another day. */
export const newRulesPsychotherapy = (code?: number): boolean =>
  isPsychotherapyError(code) && code !== PsycotherapyErrorCdRetorno.LAST_CONSULTATION_INTERVAL;

/** The programmes for pregnant members and for newborns; a city runs one at most. */
export const ProgramTypeEnum = { MORVENTA: 'MORVENTA', ALBENIRA: 'ALBENIRA' } as const;
export type ProgramTypeEnum = (typeof ProgramTypeEnum)[keyof typeof ProgramTypeEnum];

/** Dental surgery: only its sub-specialties tell one appointment from another. */
export const DENTAL_SURGERY = 526;

/** The title under which a booked specialty is shown. */
export function ConvertTitleSpacialty(specialty: string, code: number, subSpecialty?: string): string {
  if (!subSpecialty) return specialty;
  return code === DENTAL_SURGERY ? `${specialty} - ${subSpecialty}` : subSpecialty;
}
