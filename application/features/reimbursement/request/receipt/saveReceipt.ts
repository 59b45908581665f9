import { code, object } from '@/core/fields';
import { badStatusOf, isRefusal } from '@/core/http';
import { withinTenSeconds } from '@/core/query';
import { person } from '@/core/session';
import { plainCode } from '@/core/storage';

import { createdIn, type CreatedProtocol } from '../../kit/createdProtocol';
import { readPage } from '../../kit/readPage';
import { reimbursementService } from '../../kit/ReimbursementService';
import { currentReceipt, protocolOf, savedReceipts, type RequestState } from '../store';
import { requestDataOf } from './wire';

const listed = object({ request: code, requestCode: code });

/**
 * Looks for a receipt that the protocol contains although the app doesn't know it, because its answer got lost. Returns
 * nothing if there is none, or if nobody can tell.
 */
export async function findLostReceipt(request: RequestState): Promise<CreatedProtocol | undefined> {
  const created = protocolOf(request);
  if (!created) return undefined;
  const known = savedReceipts(request).map((receipt) => plainCode(receipt.created?.requestCode));
  try {
    const answer = await withinTenSeconds(reimbursementService().getRequestsList({ protocol: created.protocol }));
    const { items } = readPage(answer, 'requests', listed, []);
    const lost = items.find(({ requestCode }) => !known.includes(plainCode(requestCode)));
    return lost && { ...created, ...lost };
  } catch {
    return undefined;
  }
}

function send(request: RequestState, known?: CreatedProtocol) {
  const service = reimbursementService();
  const requestData = requestDataOf(request, { ...currentReceipt(request), created: known });
  if (known) return service.putEditRequest({ requestData, ...known });
  const created = protocolOf(request);
  if (!created) return service.createReimbursementRequest({ requestData });
  const { protocol, protocolCode } = created;
  return service.patchReimbursementRequest({
    requestData: { requestData, refundData: { protocolCode, userCode: request.receipts[0]?.firstPatient } },
    refundProtocol: protocol,
  });
}

/**
 * Saves the current receipt: as the first of a new protocol, as another one, or as a change. 'failed' means that it
 * isn't saved, 'lost' that nobody knows. After that, the next try first looks for it in the protocol, and adds it again
 * only if it isn't found: no request can take a second one out, and without a file it would keep the whole protocol from
 * being sent.
 */
export async function saveReceipt(request: RequestState): Promise<CreatedProtocol | 'failed' | 'lost'> {
  const isSamePerson = person.hold();
  const { created } = currentReceipt(request);
  // If the protocol contains a receipt that got no answer, the current one is written over it.
  const found = created ?? (request.unanswered && (await findLostReceipt(request)));
  const answer = await send(request, found);
  const failure = badStatusOf(answer);
  const saved = failure ? undefined : createdIn(answer.body, found);
  if (saved) return saved;
  if (isRefusal(answer)) return 'failed';
  // Not asked with the access of another person who has been chosen meanwhile.
  const added = !found && isSamePerson() && (await findLostReceipt(request));
  if (!added) return 'lost';
  // If another one got no answer before, this may be that one, so the current receipt is written over it.
  return request.unanswered ? (createdIn((await send(request, added)).body, added) ?? 'lost') : added;
}
