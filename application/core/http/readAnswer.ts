import type { Field } from '@/core/fields';

import { hasOnlyReason } from './refusalIn';
import type { HttpResponse } from './types';

/** A request that failed, by a name for whoever reads the reports, and its status: `badStatusOf` and `isRefusal` take it. */
export class FailedAnswer extends Error {
  constructor(
    name: string,
    readonly statusCode: number,
  ) {
    super(`The request for the ${name} failed with status ${statusCode}.`);
  }
}

/**
 * Reads the answer to a read by the form of its record. Returns nothing if the status is one of `none`, by default a
 * 204; a 200 without a body says the same as a 204. Fails for every other status but 200, and also for a 200 that
 * brings no data but a reason.
 */
export function readAnswer<Value>(answer: HttpResponse, form: Field<Value>, name: string, none: readonly []): Value;
export function readAnswer<Value>(
  answer: HttpResponse,
  form: Field<Value>,
  name: string,
  none?: readonly number[],
): Value | undefined;
export function readAnswer<Value>(
  { statusCode, body }: HttpResponse,
  form: Field<Value>,
  name: string,
  none: readonly number[] = [204],
): Value | undefined {
  if (none.includes(statusCode === 200 && !body ? 204 : statusCode)) return undefined;
  if (statusCode !== 200 || hasOnlyReason(body)) throw new FailedAnswer(name, statusCode);
  return form.read(body, name);
}
