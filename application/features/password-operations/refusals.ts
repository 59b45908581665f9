import { failureOf, type HttpResponse } from '@/core/http';
import { refused, unexpected } from '@/core/query';
import { t, type TextKey } from '@/core/translations';

export interface Refusal {
  detail?: unknown;
}

type Answer = HttpResponse<Refusal | undefined>;

const plain = (detail: unknown) => (typeof detail === 'string' && detail ? detail : undefined);

/** What the back end says as it stands, for the operations whose words are meant for the member. */
export const detailOf = ({ body }: Answer, otherwise: TextKey) => plain(body?.detail) ?? t(otherwise);

/** Why nobody was found: a reason inside JSON text, or a plain sentence. */
export function identityRefusal({ body }: Answer): string {
  const unknown = t('CREDENTIALS.UNKNOWN_MEMBER');
  const detail = plain(body?.detail);
  if (!detail) return unknown;
  try {
    const { error } = JSON.parse(detail) as { error?: { invalidParams?: { reason?: unknown } } };
    if (error) return plain(error.invalidParams?.reason) ?? unknown;
  } catch {
    // A sentence.
  }
  return detail;
}

/** For changes that may have arrived although their answer did not: nobody can say then that they failed. */
export const unconfirmedOr = (answer: Answer, otherwise?: TextKey) =>
  failureOf(answer) === 'noAnswer'
    ? refused(t('CREDENTIALS.PASSWORD_UNCONFIRMED'))
    : unexpected(otherwise && t(otherwise));
