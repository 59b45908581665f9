import type { HttpResponse } from '@/core/http';
import { addressIn } from '@/features/links';

/** Where the PDF document is that a refund's answer names; a failure has none. */
export const paperAddress = ({ statusCode, body }: HttpResponse) =>
  addressIn({ statusCode, body: (body as { content?: { url?: string } } | undefined)?.content ?? '' });
