import { badStatusOf } from './badStatusOf';
import { reasonIn, refusalIn } from './refusalIn';
import type { HttpResponse } from './types';

/**
 * The answer to a change: a refusal that comes with a good status is one (422). A good answer may hold a JSON text too, but
 * no reason in it.
 */
export function asMeant<Body>(answer: HttpResponse<Body>): HttpResponse<Body> {
  const refusal = badStatusOf(answer) ? undefined : refusalIn(answer.body);
  return refusal && reasonIn(refusal) !== '' ? { ...answer, statusCode: 422 } : answer;
}
