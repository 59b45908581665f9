import { optional } from '@/core/fields';
import { badStatusOf, type HttpResponse } from '@/core/http';
import { t } from '@/core/translations';
import { HttpStatusCode } from '@/core/vocabulary';
import { newMessageAnswer } from '@/features/help';

export interface Outcome {
  type: 'success' | 'info' | 'error';
  message?: string;
  protocolNumber?: string;
}

const tooSoon = 'Vimos que você acabou de registrar uma demanda. Por gentileza, aguarde 5 minutos para abrir uma nova.';

/** What became of a message. */
export function outcomeOf(answer: HttpResponse): Outcome {
  const { statusCode } = answer;
  const body = optional(newMessageAnswer).read(answer.body, 'message');
  if (statusCode === HttpStatusCode.ok) return { type: 'success', protocolNumber: body?.Ds_registro };
  if (statusCode === HttpStatusCode.badRequest && body?.detail) {
    return body.detail === tooSoon
      ? { type: 'info', message: t('CONTACT_US.SENT_A_MOMENT_AGO') }
      : { type: 'error', message: body.detail };
  }
  // Whoever tries again is told if the first one has arrived.
  if (badStatusOf(answer) === 'noAnswer') return { type: 'error', message: t('CONTACT_US.UNCONFIRMED') };
  return { type: 'error' };
}
