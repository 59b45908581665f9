// Codes, names and forms that are agreed with the operator, and that no screen needs at the moment. Whoever needs one takes it
// from here. What else nobody uses goes: `npm run check` names it.
import { MONTH_NAMES, readMoment, writeDate, writeHour } from '@/core/utils';

/** The kinds of provider guides, for analytics. */
export const guideTypes = { HEALTH: 'health', DENTAL: 'dental' } as const;

/** The kind of service of a co-participation item. */
export const ServiceTypesEnum = {
  ODONTO: 'ODONTO',
  SAUDE: 'SAUDE',
  TELECONSULTA: 'TELECONSULTA',
  EXAME: 'EXAME',
} as const;

/** The kind of attendance of a co-participation item. */
export const AttendanceTypeEnum = { EMERGENCY: 'Urgencia', ELECTIVE: 'Eletivo' } as const;

/** The kinds of attendance that members rate. */
export const AssessmentTypeEnum = {
  URGENCY_CONSULTATION: 1,
  ELECTIVE_CONSULTATION: 2,
  CRED_NETWORK_CONSULTATION: 3,
  TREATMENT: 4,
  DENTAL: 5,
  ELECTIVE_TELECONSULTATION: 6,
  URGENCY_TELECONSULTATION: 7,
  LABORATORY_EXAMS: 8,
  EXAMS_IMAGE: 9,
  ADMISSION_CLI_ELECTIVE: 10,
  ADMISSION_CLI_URGENCY: 11,
  ADMISSION_CIR_ELECTIVE: 12,
  ADMISSION_CIR_URGENCY: 13,
  PGC: 14,
} as const;

/**
 * A back-end date-time as "dd/MM/yyyy - HH:mm". With `convert` the time, which the back end writes in UTC−3 whatever
 * offset stands beside it, is shown on the phone's own clock.
 */
export function formatUtcDate(text: string, convert = false) {
  const [date = '', time = ''] = text.split('T');
  if (!convert) return `${date} - ${time.slice(0, 5)}`;
  const moment = readMoment(`${date}T${time.slice(0, 5)}-03:00`);
  return Number.isNaN(moment.getTime()) ? 'Data inválida' : `${writeDate(moment)} - ${writeHour(moment)}`;
}

/** Finds the first date written as `getLongDateFormat` writes it, such as "05 de Março de 2024". */
export function parseDateFromString(text: string) {
  const [, day, name = '', year] = /(\d{2}) de (\p{L}+) de (\d{4})/u.exec(text) ?? [];
  const month = MONTH_NAMES.indexOf(name);
  return month < 0 ? null : new Date(Number(year), month, Number(day));
}
