import type { Field } from '@/core/fields';

import { refusalIn } from './refusalIn';
import type { HttpResponse } from './types';

/** A read that failed; whoever shows the failure may ask for the status. */
export class FailedAnswer extends Error {
  constructor(
    name: string,
    readonly statusCode: number,
  ) {
    super(`The ${name} did not come: status ${statusCode}.`);
  }
}

/** What a read brought, in its form: nothing where the status says that there is none. Everything else fails, a refusal with a 200 too. */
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
  if (none.includes(statusCode)) return undefined;
  if (statusCode !== 200 || refusalIn(body)) throw new FailedAnswer(name, statusCode);
  return form.read(body, name);
}
