import type { HttpResponse } from '@/core/http';
import { addressIn } from '@/features/links';

/** Returns the address of the PDF document from the answer about a refund. Returns undefined if the request failed. */
export const paperAddress = ({ statusCode, body }: HttpResponse) =>
  addressIn({ statusCode, body: (body as { content?: { url?: string } } | undefined)?.content ?? '' });
