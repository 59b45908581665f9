import type { HttpResponse } from './types';

/**
 * - `expired`: the session is over
 * - `refused`: the back end understood and said no; its body may say why
 * - `notFound`: the back end knows no such thing
 * - `noAnswer`: nobody knows whether the request arrived
 * - `broken`: the back end failed
 */
export type BadStatus = 'expired' | 'refused' | 'notFound' | 'noAnswer' | 'broken';

/**
 * What a bad status means; nothing for a good one. A good status alone proves no change: a 204 may stand where a record was
 * expected. Whoever saves something looks for what the back end gives once it has saved it.
 */
export function badStatusOf({ statusCode }: Pick<HttpResponse, 'statusCode'>): BadStatus | undefined {
  if (statusCode >= 200 && statusCode < 300) return undefined;
  if (statusCode === 401) return 'expired';
  if (statusCode === 404) return 'notFound';
  if ([0, 408, 502, 504].includes(statusCode)) return 'noAnswer';
  return statusCode >= 400 && statusCode < 500 ? 'refused' : 'broken';
}

/** Whether the back end said no, so that nothing has changed. After any other bad answer a change may have been carried out. */
export const isRefusal = (answer: Pick<HttpResponse, 'statusCode'>): boolean =>
  ['expired', 'refused', 'notFound'].includes(badStatusOf(answer) ?? '');
