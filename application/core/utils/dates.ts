// Dates are put together from their numbers: what an engine's own parser makes of a text differs between phones.

export const DAY_NAMES = [
  'Domingo',
  'Segunda-feira',
  'Terça-feira',
  'Quarta-feira',
  'Quinta-feira',
  'Sexta-feira',
  'Sábado',
];
export const MONTH_NAMES = [
  'Janeiro',
  'Fevereiro',
  'Março',
  'Abril',
  'Maio',
  'Junho',
  'Julho',
  'Agosto',
  'Setembro',
  'Outubro',
  'Novembro',
  'Dezembro',
];

export const twoDigits = (number: number) => String(number).padStart(2, '0');
const dayFirst = (date: Date) => `${twoDigits(date.getDate())}/${twoDigits(date.getMonth() + 1)}/${date.getFullYear()}`;
const hourAndMinute = (date: Date) => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
const isValid = (date: Date) => !Number.isNaN(date.getTime());

const backEndForm = /^(\d{1,2})\/(\d{1,2})\/(\d{4})(?:[T\s]+(\d{1,2}):(\d{2})(?::(\d{2}))?\S*)?\s*$/;

/** The numbers of a day-first text in the order year, month, day, hour, minute, second; none if they are no date. */
function numbersOf(text: string | undefined) {
  const [, day, month, year, hour = 0, minute = 0, second = 0] = (backEndForm.exec(text ?? '') ?? []).map(Number);
  if (!day || !month || !year || month > 12 || day > new Date(year, month, 0).getDate()) return undefined;
  if (Number(hour) > 23 || Number(minute) > 59 || Number(second) > 59) return undefined;
  return [year, month - 1, day, hour || 0, minute || 0, second || 0] as const;
}

/** "dd/MM/yyyy", with or without a time, as a moment on the phone's own clock. */
export function convertDateToBR(text: string) {
  const numbers = numbersOf(text);
  return numbers ? new Date(...numbers) : new Date(NaN);
}
export const convertScheduleDateToGlobalDate = convertDateToBR;
export const convertToFullGlobalFormat = convertDateToBR;

/** A back-end date-time as the moment that its offset names; without an offset, by the phone's own clock. */
export function convertBRtoGlobalDate(text: string) {
  const [, sign, hours = 0, minutes = 0] = /([+-])(\d{1,2}):(\d{2})$/.exec(text) ?? [];
  const numbers = numbersOf(text);
  if (!numbers || !(sign || text.endsWith('Z'))) return convertDateToBR(text);
  const offset = (Number(hours) * 60 + Number(minutes)) * 60_000;
  return new Date(Date.UTC(...numbers) + (sign === '-' ? offset : -offset));
}

/** The hour and minute as written, whatever the offset says. */
export function getHourAndMinuteFromIsoDate(text: string) {
  const date = convertDateToBR(text);
  date.setSeconds(0);
  return date;
}

/** "dd/MM/yyyy" as "yyyy-MM-dd". */
export function convertToGlobalFormat(text: string) {
  const [day, month, year] = text.split('/');
  return [year, month, day].join('-');
}

/**
 * A day-first date, with or without a time, as a text that a date can be made of. The time is always there:
 * without one the text would mean midnight in Greenwich, which in Brazil is the day before.
 */
export function formatDate(text: string) {
  const numbers = numbersOf(text);
  if (!numbers) return '';
  const [year, month, day, ...time] = numbers;
  return `${year}-${twoDigits(month + 1)}-${twoDigits(day)}T${time.map(twoDigits).join(':')}`;
}

/** Writes a date text in another pattern of yyyy, MM, dd, HH, mm and ss; "P" is the short date, dd/MM/yyyy. */
export function formatDateString(text: string | null | undefined, from: string, to: string) {
  const fields = /yyyy|MM|dd|HH|mm|ss/g;
  const [read, write] = [from, to].map((pattern) => (pattern === 'P' ? 'dd/MM/yyyy' : pattern)) as [string, string];
  const names: string[] = read.match(fields) ?? [];
  const found = new RegExp(`^${read.replace(fields, (name) => `(\\d{${name.length}})`)}`).exec(text ?? '');
  return found ? write.replace(fields, (name) => found[names.indexOf(name) + 1] ?? '') : (text ?? '');
}

/** "yyyy-MM-dd" as "dd/MM/yyyy"; without it the day of the fallback, or today. */
export function convertToDateWithBars(text?: string, fallback = new Date()) {
  return text ? formatCalendarComponentDate(text) : dayFirst(fallback);
}

/** "yyyy-MM-dd" or "dd-MM-yyyy" as "dd/MM/yyyy". */
export function formatCalendarComponentDate(text: string) {
  const parts = text.split('-');
  const [day = '', month = '', year = ''] = (parts[0] ?? '').length < 4 ? parts : parts.reverse();
  return `${day.padStart(2, '0')}/${month.padStart(2, '0')}/${year}`;
}

export function formatDateStringBR(value: unknown) {
  if (typeof value !== 'string') return '';
  return value.includes('/') ? value : value.split('-').reverse().join('/');
}

/** "05/03/24 às 14:30", with the word given. */
export function formatDateTimeWithText(text: string, word: string) {
  const date = convertDateToBR(text);
  return `${dayFirst(date).replace(/\d\d(\d\d)$/, '$1')} ${word} ${hourAndMinute(date)}`;
}

export function toDateOnlyBR(text: string) {
  return dayFirst(convertDateToBR(text));
}

/** "dd/MM/yyyy - HH:mm" as "yyyy-MM-dd". */
export function formatDateWithHours(text: string) {
  return convertToGlobalFormat((text.split('-')[0] ?? '').trim());
}

export function getDayName(text: string) {
  return DAY_NAMES[convertDateToBR(text).getDay()] ?? '';
}

export function getMonthName(text?: string) {
  return MONTH_NAMES[convertDateToBR(text ?? '').getMonth()];
}

export function getYearFromDateString(text: string) {
  return String(convertDateToBR(text).getFullYear());
}

/** "05 de Março de 2024". */
export function getLongDateFormat(text: string) {
  const date = convertDateToBR(text);
  return `${twoDigits(date.getDate())} de ${MONTH_NAMES[date.getMonth()]} de ${date.getFullYear()}`;
}

/** "Terça-feira, 05/03/2024 às 14:30". */
export function convertToDayNameDateAndTime(text: string) {
  const [date = '', time = ''] = text.split(' ');
  return `${getDayName(date)}, ${date} às ${time}`;
}

/** Finds the first date written as `getLongDateFormat` writes it. */
export function parseDateFromString(text: string) {
  const [, day, name = '', year] = /(\d{2}) de (\p{L}+) de (\d{4})/u.exec(text) ?? [];
  const month = MONTH_NAMES.indexOf(name);
  return month < 0 ? null : new Date(Number(year), month, Number(day));
}

export function verifyFormatUtcDate(text?: string | null) {
  return text?.includes('T') ?? false;
}

/**
 * A back-end date-time as "dd/MM/yyyy - HH:mm". With `convert` the time, which the back end writes in UTC−3 whatever
 * offset stands beside it, is shown on the phone's own clock.
 */
export function formatUtcDate(text: string, convert = false) {
  const [date = '', time = ''] = text.split('T');
  if (!convert) return `${date} - ${time.slice(0, 5)}`;
  const moment = convertBRtoGlobalDate(`${date}T${time.slice(0, 5)}-03:00`);
  return isValid(moment) ? `${dayFirst(moment)} - ${hourAndMinute(moment)}` : 'Data inválida';
}

/** Whether a text has the back end's date-time form. The numbers themselves are not looked at. */
export function isValidISOString(text: string) {
  return /^\d{2}\/\d{2}\/\d{4}T\d{2}:\d{2}(:\d{2})?([+-]\d{1,2}:\d{2}|Z)?$/.test(text);
}
