import type { HttpResponse } from '@/core/http';
import { HttpStatusCode } from '@/core/vocabulary';

const { ok, noContent, badRequest, notFound, unprocessableEntity } = HttpStatusCode;
const none: number[] = [noContent, badRequest, notFound, unprocessableEntity];

/** What came, or null where there is nothing for this month or year. Fails for all else. */
export function bodyOrNone({ statusCode, body }: HttpResponse<unknown>): unknown {
  if (none.includes(statusCode)) return null;
  if (statusCode !== ok) throw new Error(`The financial request was answered with ${statusCode}.`);
  return body ?? null;
}
