// Dates are put together from their numbers, because phones differ in how they read a date from a text. Members and
// most of the back end write "05/03/2024". Calendars, forms and `useToday` use a `Day`, "2024-03-05", which sorts like
// a text.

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

/** A day as "yyyy-MM-dd". */
export type Day = string;

export const twoDigits = (number: number) => String(number).padStart(2, '0');

/** A date as members read it: "05/03/2024". */
export const writeDate = (date: Date) =>
  [twoDigits(date.getDate()), twoDigits(date.getMonth() + 1), date.getFullYear()].join('/');

/** A date's hour as members read it: "14:30". */
export const writeHour = (date: Date) => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;

/** The day of a date as calendars and forms hold it: "2024-03-05". */
export const toDay = (date: Date): Day =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');

/** "2024-03-05", or "05-03-2024", as "05/03/2024"; a text that has bars already stays as it is. */
export function dayFirst(day: Day): string {
  if (day.includes('/')) return day;
  const parts = day.split('-');
  return (parts[0]?.length === 4 ? parts.reverse() : parts).join('/');
}

/** "05/03/2024", with or without a time behind it, as "2024-03-05". */
export const yearFirst = (date: string): Day => date.slice(0, 10).split('/').reverse().join('-');

const backEndForm = /^(\d{1,2})\/(\d{1,2})\/(\d{4})(?:[T\s]+(\d{1,2}):(\d{2})(?::(\d{2}))?\S*)?\s*$/;

/** The numbers of a day-first text, in the order year, month, day, hour, minute, second. Undefined if it is no date. */
function numbersOf(text: string | undefined) {
  const [, day, month, year, hour = 0, minute = 0, second = 0] = (backEndForm.exec(text ?? '') ?? []).map(Number);
  if (!day || !month || !year || month > 12 || day > new Date(year, month, 0).getDate()) return undefined;
  if (Number(hour) > 23 || Number(minute) > 59 || Number(second) > 59) return undefined;
  return [year, month - 1, day, hour || 0, minute || 0, second || 0] as const;
}

/** "05/03/2024", "05/03/2024 14:30" or "05/03/2024T14:30:00-03:00" as a date that shows the same on the phone's own clock. */
export function readDate(text: string): Date {
  const numbers = numbersOf(text);
  return numbers ? new Date(...numbers) : new Date(NaN);
}

/**
 * A date of the back end, day first or as "2024-03-05T14:30:00Z". Midnight in Greenwich stands for a day alone, which is
 * that day here too.
 */
export function readAnyDate(text: string): Date {
  const written = text.trim();
  const [, year, month, day, time = ''] = /^(\d{4})-(\d\d)-(\d\d)(?:[T ](.+))?$/.exec(written) ?? [];
  if (!year) return readDate(written);
  const isDay = /^(00:00(:00(\.0+)?)?Z?)?$/.test(time);
  return isDay ? readDate(`${day}/${month}/${year}`) : new Date(written.replace(' ', 'T'));
}

/** The moment that "05/03/2024T14:30:00-03:00" names by its offset; without an offset the phone's own clock counts. */
export function readMoment(written: string): Date {
  const text = written.trim();
  const [, sign, hours = 0, minutes = 0] = /([+-])(\d{1,2}):(\d{2})$/.exec(text) ?? [];
  const numbers = numbersOf(text);
  if (!numbers || !(sign || text.endsWith('Z'))) return readDate(text);
  const offset = (Number(hours) * 60 + Number(minutes)) * 60_000;
  return new Date(Date.UTC(...numbers) + (sign === '-' ? offset : -offset));
}

/** Whether a text looks like "05/03/2024T14:30:00-03:00". The numbers themselves are not looked at. */
export function isDateTime(text: string): boolean {
  return /^\d{2}\/\d{2}\/\d{4}T\d{2}:\d{2}(:\d{2})?([+-]\d{1,2}:\d{2}|Z)?$/.test(text);
}

/** Writes a date text in another pattern of yyyy, MM, dd, HH, mm and ss; "P" is the short date, dd/MM/yyyy. */
export function formatDateString(text: string | null | undefined, from: string, to: string) {
  const fields = /yyyy|MM|dd|HH|mm|ss/g;
  const [read, write] = [from, to].map((pattern) => (pattern === 'P' ? 'dd/MM/yyyy' : pattern)) as [string, string];
  const names: string[] = read.match(fields) ?? [];
  const found = new RegExp(`^${read.replace(fields, (name) => `(\\d{${name.length}})`)}`).exec(text ?? '');
  return found ? write.replace(fields, (name) => found[names.indexOf(name) + 1] ?? '') : (text ?? '');
}

/** Of "05/03/2024": "Terça-feira". */
export function getDayName(text: string) {
  return DAY_NAMES[readDate(text).getDay()] ?? '';
}

/** Of "05/03/2024": "Março"; nothing when it is no date. */
export function getMonthName(text?: string) {
  return MONTH_NAMES[readDate(text ?? '').getMonth()];
}

/** Of "05/03/2024": "2024". */
export function getYearFromDateString(text: string) {
  return String(readDate(text).getFullYear());
}

/** Of "05/03/2024": "05 de Março de 2024". */
export function getLongDateFormat(text: string) {
  const date = readDate(text);
  return `${twoDigits(date.getDate())} de ${MONTH_NAMES[date.getMonth()]} de ${date.getFullYear()}`;
}

/** "Terça-feira, 05/03/2024 às 14:30" */
export function writeMoment(date: Date): string {
  const day = writeDate(date);
  return `${getDayName(day)}, ${day} às ${writeHour(date)}`;
}

/** Of "05/03/2024 14:30": "05/03/24 às 14:30", with the word given. */
export function formatDateTimeWithText(text: string, word: string) {
  const date = readDate(text);
  return `${writeDate(date).replace(/\d\d(\d\d)$/, '$1')} ${word} ${writeHour(date)}`;
}
