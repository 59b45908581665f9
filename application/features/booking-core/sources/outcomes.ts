import { list, object, optional, text, textOrLines } from '@/core/fields';
import { badStatusOf, wordsIn, type HttpResponse } from '@/core/http';
import { person } from '@/core/session';

import type { Booked, BookingOutcome } from '../source';
import { writtenDate } from './hours';

type Verdict = (body: unknown) => BookingOutcome;

/**
 * Sends a booking once and returns what became of it. `read` returns the appointment, if the answer tells of one.
 * `refusals` reads the statuses by which the back end refuses.
 */
export async function send(
  request: Promise<HttpResponse>,
  read: (body: unknown) => Booked | undefined,
  refusals: Record<number, Verdict>,
): Promise<BookingOutcome> {
  const isSamePerson = person.hold();
  const answer = await request;
  if (!isSamePerson()) return { type: 'outdated' };
  const { statusCode, body } = answer;
  const failure = badStatusOf(answer);
  const booked = failure ? undefined : read(body);
  if (booked) return { type: 'booked', booked };
  // There may be an appointment although a good answer tells of none. It is the same if the answer got lost.
  if (!failure || failure === 'noAnswer') return { type: 'unknown' };
  return refusals[statusCode]?.(body) ?? { type: 'failed' };
}

/** Reads the reason that the back end gives in words for the member. */
export const readReason: Verdict = (body) => ({ type: 'refused', reason: wordsIn(body) });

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

/** Reads the answer for a new or changed dental visit, and for a consultation by the first version of the back end. */
export function readVisit(body: unknown): Booked | undefined {
  const { consultaMarcada, dsRecomentacoes, reagendamento } = optional(made).read(body, 'booking') ?? {};
  const visit = reagendamento ?? consultaMarcada;
  return (
    visit && {
      protocol: visit.nuProtocolo,
      date: writtenDate(visit.data),
      phones: reagendamento?.nuTelefones,
      recommendations: [reagendamento?.dsRecomendacoes ?? dsRecomentacoes ?? []].flat(),
    }
  );
}
