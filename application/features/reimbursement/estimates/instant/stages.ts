import { amount, object, optional, text, withDefault } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { HttpStatusCode } from '@/core/vocabulary';

import { createdIn, type CreatedProtocol } from '../../kit/createdProtocol';

/** Price the procedure, open a request, add the procedure to it, complete it, have it analysed. */
export type Stage = 'price' | 'request' | 'procedure' | 'completion' | 'analysis';

/** How far an estimate has come: the next stage with the answers that it builds on. */
export type Progress =
  | { stage: 'price' }
  | { stage: 'request'; price: number }
  | { stage: 'procedure' | 'completion' | 'analysis'; price: number; created: CreatedProtocol };

export interface Analysis {
  totalReimbursedAmount?: number;
  request: string;
  protocol: string;
}

/**
 * What the member sees; nothing while the next stage follows at once.
 * - `attention`: it cannot be worked out at once, but the case can be described
 * - `error`: the same press goes on where it failed. A request whose number got lost is never completed, so another one
 *   does no harm
 */
export type Outcome = { show?: undefined } | { show: 'attention' | 'error' } | { show: 'result'; analysis: Analysis };

const price = object({ content: object({ value: amount }) });
const analysis = object({
  content: object({
    totalReimbursedAmount: optional(amount),
    request: withDefault(text, ''),
    protocol: withDefault(text, ''),
  }),
});

export const start: Progress = { stage: 'price' };

const fromTheStart = { progress: start, show: 'attention' } as const;

/** What the answer to a stage leads to. Only a 200 counts, and whatever lacks in it begins the estimate anew. */
export function advance(progress: Progress, { statusCode, body }: HttpResponse): { progress: Progress } & Outcome {
  if (statusCode !== HttpStatusCode.ok) {
    const isAtAnEnd = progress.stage === 'price' || progress.stage === 'analysis';
    return { progress, show: isAtAnEnd ? 'attention' : 'error' };
  }
  switch (progress.stage) {
    case 'price': {
      const value = optional(price).read(body, 'price')?.content.value ?? 0;
      return value > 0 ? { progress: { stage: 'request', price: value } } : fromTheStart;
    }
    case 'request': {
      const created = createdIn(body);
      // The analysis takes its codes as numbers.
      const isWhole =
        created &&
        created.request !== '' &&
        [created.protocolCode, created.requestCode].every((code) => Number(code) > 0);
      return isWhole ? { progress: { ...progress, stage: 'procedure', created } } : fromTheStart;
    }
    case 'procedure':
      return { progress: { ...progress, stage: 'completion' } };
    case 'completion':
      return { progress: { ...progress, stage: 'analysis' } };
    case 'analysis': {
      const found = optional(analysis).read(body, 'analysis')?.content;
      if (!found) return fromTheStart;
      const { request, protocol } = progress.created;
      return {
        progress,
        show: 'result',
        analysis: {
          ...found,
          request: found.request || String(request),
          protocol: found.protocol || String(protocol),
        },
      };
    }
  }
}
