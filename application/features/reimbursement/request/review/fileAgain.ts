import { refusalIn } from '@/core/http';
import { HttpStatusCode } from '@/core/vocabulary';

import { reimbursementService } from '../../kit/ReimbursementService';
import { obstacleIn, type Obstacle } from '../../kit/useFinish';
import { requestDataOf } from '../receipt/wire';
import { activeTherapies, holderOf, savedReceipts, type RequestState, type useRequestOperations } from '../store';
import type { TherapySession } from '../therapy/records';
import { sessionBody, storedIn } from '../therapy/useSessionRequests';

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** The first receipt that the back end doesn't hold as the review shows it. */
export const firstOther = (request: RequestState) =>
  savedReceipts(request).find(({ holder }) => !isSame(holder, holderOf(request)));

/**
 * Sends each receipt once more, as it was saved last, that the back end holds with another account or other contacts, or may
 * hold in another state since an answer got lost. After a failure the next try begins with the same receipt.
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
    const obstacle = obstacleIn(await service.putEditRequest({ requestData, ...created }));
    if (obstacle === 'refused') keepHolder(receipt, receipt.holder);
    if (obstacle) return obstacle;
    // A receipt that is saved loses its therapies there.
    for (const { id, formData } of activeTherapies(request)) {
      const sessions: TherapySession[] = [];
      for (const session of formData.sessions) {
        if (!session.deleted) {
          const stored = await service.postProcedureTherapy(sessionBody(formData, session, created));
          if (stored.statusCode !== HttpStatusCode.ok || refusalIn(stored.body)) return 'failed';
          sessions.push({ ...session, ...storedIn(stored.body, session) });
        } else sessions.push(session);
      }
      keepTherapy({ ...formData, sessions }, id);
    }
    keepHolder(receipt, holder);
  }
  return undefined;
}
