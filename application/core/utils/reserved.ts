// Agreed ways to write and read dates that no screen needs at the moment. Whoever does takes them from here.
import { MONTH_NAMES, readMoment, writeDate, writeHour } from './dates';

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
