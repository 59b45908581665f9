import type { HttpResponse } from './types';

/**
 * - `expired`: the session is over
 * - `refused`: the back end understood and said no; its body may say why
 * - `notFound`
 * - `noAnswer`: nobody knows whether the request arrived
 * - `broken`: the back end failed
 */
export type Failure = 'expired' | 'refused' | 'notFound' | 'noAnswer' | 'broken';

/** What went wrong with a request, or nothing when it went well. */
export function failureOf({ statusCode }: Pick<HttpResponse, 'statusCode'>): Failure | undefined {
  if (statusCode >= 200 && statusCode < 300) return undefined;
  if (statusCode === 401) return 'expired';
  if (statusCode === 404) return 'notFound';
  if ([0, 408, 502, 504].includes(statusCode)) return 'noAnswer';
  return statusCode >= 400 && statusCode < 500 ? 'refused' : 'broken';
}

/** Whether the back end said no. All else that is no good answer leaves open whether a change was carried out. */
export const isRefusal = (answer: Pick<HttpResponse, 'statusCode'>): boolean =>
  ['expired', 'refused', 'notFound'].includes(failureOf(answer) ?? '');
