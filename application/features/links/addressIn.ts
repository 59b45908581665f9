import type { HttpResponse } from '@/core/http';
import { HttpStatusCode } from '@/core/vocabulary';

/** The web address that a value of the back end holds; none when it is anything else, so that no error text is ever opened. */
export function webAddress(value: unknown): string | undefined {
  const address = typeof value === 'string' ? value.trim() : '';
  return /^https?:\/\//i.test(address) ? address : undefined;
}

/** The web address that a link answer brings, as its whole body or as its `url`; none when the answer failed. */
export function addressIn({ statusCode, body }: HttpResponse<string | { url?: string }>): string | undefined {
  return statusCode === HttpStatusCode.ok ? webAddress(typeof body === 'string' ? body : body?.url) : undefined;
}
