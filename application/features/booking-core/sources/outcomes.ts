import { list, object, optional, text, textOrLines } from '@/core/fields';
import { badStatusOf, refusalIn, type HttpResponse } from '@/core/http';
import { person } from '@/core/session';

import type { Booked, BookingOutcome } from '../source';
import { writtenDate } from './hours';

type Verdict = (body: unknown) => BookingOutcome;

/** Sends a booking once and says what became of it. `refusals` reads the answers by which a back end says no. */
export async function send(
  request: Promise<HttpResponse>,
  read: (body: unknown) => Booked,
  refusals: Record<number, Verdict>,
): Promise<BookingOutcome> {
  const isSamePerson = person.hold();
  const answer = await request;
  if (!isSamePerson()) return { type: 'outdated' };
  const { statusCode, body } = answer;
  const failure = badStatusOf(answer);
  const booked = failure ? undefined : read(body);
  if (booked?.protocol) return { type: 'booked', booked };
  // A good answer without a protocol leaves as much open as a lost one.
  if (!failure || failure === 'noAnswer') return { type: 'unknown' };
  return refusals[statusCode]?.(body) ?? { type: 'failed' };
}

/** The back end's own reason, for members to read. */
export const readReason: Verdict = (body) => ({ type: 'refused', reason: refusalIn(body) });

const made = object({
  consultaMarcada: optional(object({ data: optional(text), nuProtocolo: optional(text) })),
  dsRecomentacoes: optional(textOrLines),
  reagendamento: optional(
    object({
      data: optional(text),
      nuProtocolo: optional(text),
      nuTelefones: optional(list(text)),
      dsRecomendacoes: optional(textOrLines),
    }),
  ),
});

/** Of dental visits, and of consultations in the first generation. */
export function readVisit(body: unknown): Booked {
  const { consultaMarcada, dsRecomentacoes, reagendamento } = optional(made).read(body, 'booking') ?? {};
  const { data, nuProtocolo } = reagendamento ?? consultaMarcada ?? {};
  return {
    protocol: nuProtocolo,
    date: writtenDate(data),
    phones: reagendamento?.nuTelefones,
    recommendations: [reagendamento?.dsRecomendacoes ?? dsRecomentacoes ?? []].flat(),
  };
}
