import { badStatusOf } from './badStatusOf';
import { reasonIn, refusalIn } from './refusalIn';
import type { HttpResponse } from './types';

/**
 * Gives the answer to a change the status that it means. The back end may refuse with a good status and a reason in the
 * body: that becomes a 422. A good answer may contain a JSON text too, but then there is no reason in it.
 */
export function asMeant<Body>(answer: HttpResponse<Body>): HttpResponse<Body> {
  const refusal = badStatusOf(answer) ? undefined : refusalIn(answer.body);
  return refusal && reasonIn(refusal) !== '' ? { ...answer, statusCode: 422 } : answer;
}
