import { failureOf, reasonIn, refusalIn, type HttpResponse } from '@/core/http';
import { refused, unexpected } from '@/core/query';
import { t, type TextKey } from '@/core/translations';

export interface Refusal {
  detail?: unknown;
}

type Answer = HttpResponse<Refusal | undefined>;

/** What the back end says as it stands, for the operations whose words are meant for the member. */
export const detailOf = ({ body }: Answer, otherwise: TextKey) => refusalIn(body) ?? t(otherwise);

/** Why nobody was found: a reason inside JSON text, or a plain sentence. */
export function identityRefusal({ body }: Answer): string {
  const unknown = t('CREDENTIALS.UNKNOWN_MEMBER');
  const refusal = refusalIn(body);
  return (refusal && (reasonIn(refusal) ?? refusal)) || unknown;
}

/** For changes that may have arrived although their answer did not: nobody can say then that they failed. */
export const unconfirmedOr = (answer: Answer, otherwise?: TextKey) =>
  failureOf(answer) === 'noAnswer'
    ? refused(t('CREDENTIALS.PASSWORD_UNCONFIRMED'))
    : unexpected(otherwise && t(otherwise));
