import {
  code,
  day,
  list,
  listOrNone,
  object,
  optional,
  text,
  textOrLines,
  withDefault,
  type Field,
} from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { readDate } from '@/core/utils';

import type { Booking } from '../records';
import type { FreeHours } from '../source';
import { ask, type Statuses } from './ask';
import { logHalt } from './halts';

/** Refuses what is not a day. Otherwise one wrong value in the list would hide all the other days. */
const freeDay: Field<string> = {
  missing: 'refused',
  read(value, name) {
    const written = day.read(value, name).slice(0, 10);
    if (Number.isNaN(readDate(written).getTime())) throw new Error(`${name} needs a day.`);
    return written;
  },
};
export const freeDays = list(freeDay);
/** Returns each day once, the earliest first. */
export const inOrder = (days: string[]): string[] =>
  [...new Set(days)].sort((a, b) => readDate(a).getTime() - readDate(b).getTime());

/** Reads an answer that is only a list of days. */
export const toDays = ({ body }: HttpResponse): string[] => inOrder(freeDays.read(body, 'days'));

const professional = object({
  cdPrestadorFisico: code,
  nmPrestadorFisico: withDefault(text, ''),
  horariosDisponiveis: listOrNone(text),
  dsRecomendacoes: optional(textOrLines),
});
/** Reads an answer with professionals and their free hours. The name of the list depends on the back end. */
export function toFreeHours({ body }: HttpResponse): FreeHours[] {
  const { horariosPrestadores, horariosDisponiveis } = body as Record<string, unknown>;
  const professionals = list(professional).read(horariosPrestadores ?? horariosDisponiveis, 'hours');
  return professionals.map(({ dsRecomendacoes, ...one }) => ({
    ...one,
    ...(dsRecomendacoes && { observations: [dsRecomendacoes].flat() }),
  }));
}

/**
 * Asks for the free hours of one day. Undefined if the back end knows none of that day. Analytics is told of each day
 * without any.
 */
export async function askHours(
  booking: Booking,
  request: Promise<HttpResponse>,
  statuses: Statuses<FreeHours[] | undefined>,
): Promise<FreeHours[] | undefined> {
  const tell = () => logHalt(booking, 'NOT_SCHEDULE_AVAILABLE');
  const found = await ask(request, { 200: toFreeHours, 204: () => undefined, ...statuses }, { onFailed: tell });
  if (!found?.length) tell();
  return found;
}

/** Returns "14:30" for "05/03/2026T14:30:00-03:00". An hour alone stays as it is. */
export const getHourFromIso = (hour: string): string => /[T ](\d\d:\d\d)/.exec(hour)?.[1] ?? hour;

const yearFirst = /^(\d{4})-(\d\d)-(\d\d)T(\d\d:\d\d)/;
const dayFirst = /^(\d\d\/\d\d\/\d{4})[T ](\d\d:\d\d)/;

/**
 * Writes the time of an appointment as "dd/MM/yyyy HH:mm:ss", in the time zone of Brasília. Returns undefined if it
 * can't be read.
 */
export function writtenDate(given = ''): string | undefined {
  const moment = yearFirst.test(given) && /(Z|[+-]\d\d:\d\d)$/.test(given) ? Date.parse(given) : NaN;
  // Brasília is three hours behind UTC.
  const local = Number.isNaN(moment) ? given : new Date(moment - 3 * 3_600_000).toISOString();
  const written = local.replace(yearFirst, '$3/$2/$1 $4');
  const [, day, hour] = dayFirst.exec(written) ?? [];
  return day && `${day} ${hour}:00`;
}
