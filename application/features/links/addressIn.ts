import type { HttpResponse } from '@/core/http';
import { HttpStatusCode } from '@/core/vocabulary';

/**
 * The web address that a link answer brings, as its whole body or as its `url`; none when the answer failed or holds
 * anything else, so that no error text is ever opened.
 */
export function addressIn({ statusCode, body }: HttpResponse<string | { url?: string }>): string | undefined {
  if (statusCode !== HttpStatusCode.ok) return undefined;
  const text = typeof body === 'string' ? body : body?.url;
  const address = typeof text === 'string' ? text.trim() : '';
  return /^https?:\/\//i.test(address) ? address : undefined;
}
