import { badStatusOf, type HttpResponse } from '@/core/http';
import { HttpStatusCode } from '@/core/vocabulary';

import { createdIn, type CreatedProtocol } from '../../kit/createdProtocol';
import { reimbursementService } from '../../kit/ReimbursementService';
import { requestDataOf } from '../receipt/wire';
import { activeTherapies, holderOf, savedReceipts, type useRequestOperations } from '../store';
import type { TherapySession } from '../therapy/records';
import { sessionBody, storedIn } from '../therapy/useSessionRequests';

/** Why the back end could not be brought to what the review shows. */
type Obstacle = 'refused' | 'failed';

function obstacleIn(answer: HttpResponse, known: CreatedProtocol): Obstacle | undefined {
  const failure = badStatusOf(answer);
  if (failure === 'refused') return 'refused';
  return failure || !createdIn(answer.body, known) ? 'failed' : undefined;
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Sends all receipts again that were sent with other contacts or another account, or whose state nobody knows, each as
 * it was saved last. If one fails, the next try begins with it.
 */
export async function fileAgain({
  now,
  keepHolder,
  keepTherapy,
}: ReturnType<typeof useRequestOperations>): Promise<Obstacle | undefined> {
  const service = reimbursementService();
  const request = now();
  const holder = holderOf(request);
  for (const receipt of savedReceipts(request)) {
    const { saved: entries = receipt.entries, created } = receipt;
    if (!created || isSame(receipt.holder, holder)) continue;
    keepHolder(receipt, undefined);
    const requestData = requestDataOf(request, { ...receipt, entries });
    const obstacle = obstacleIn(await service.putEditRequest({ requestData, ...created }), created);
    if (obstacle === 'refused') keepHolder(receipt, receipt.holder);
    if (obstacle) return obstacle;
    // The back end deletes a receipt's therapies whenever it is saved, so they are sent again.
    for (const { id, formData } of activeTherapies(request)) {
      const sessions: TherapySession[] = [];
      for (const session of formData.sessions) {
        if (!session.deleted) {
          const stored = await service.postProcedureTherapy(sessionBody(formData, session, created));
          if (stored.statusCode !== HttpStatusCode.ok) return 'failed';
          sessions.push({ ...session, ...storedIn(stored.body, session) });
        } else sessions.push(session);
      }
      keepTherapy({ ...formData, sessions }, id);
    }
    keepHolder(receipt, holder);
  }
  return undefined;
}
