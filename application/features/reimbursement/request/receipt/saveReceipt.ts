import { code, object } from '@/core/fields';
import { badStatusOf, isRefusal } from '@/core/http';
import { withinTenSeconds } from '@/core/query';
import { person } from '@/core/session';

import { createdIn, type CreatedProtocol } from '../../kit/createdProtocol';
import { readPage } from '../../kit/readPage';
import { reimbursementService } from '../../kit/ReimbursementService';
import { currentReceipt, protocolOf, savedReceipts, type RequestState } from '../store';
import { requestDataOf } from './wire';

const listed = object({ request: code, requestCode: code });

/** A receipt that the protocol holds and the app does not know: null without one, nothing while that is not known. */
export async function findLostReceipt(request: RequestState): Promise<CreatedProtocol | null | undefined> {
  const created = protocolOf(request);
  if (!created) return null;
  const known = savedReceipts(request).map((receipt) => String(receipt.created?.requestCode));
  try {
    const answer = await withinTenSeconds(reimbursementService().getRequestsList({ protocol: created.protocol }));
    const { items } = readPage(answer, 'requests', listed, []);
    const lost = items.find(({ requestCode }) => !known.includes(String(requestCode)));
    return lost ? { ...created, ...lost } : null;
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
 * Begins the protocol, adds the current receipt to it or changes it there. 'failed' is not saved; 'lost' may be: the next try
 * looks for a new one first. No receipt is ever added blindly: nothing takes a second one out again, and without a file it would
 * keep the whole protocol from being sent.
 */
export async function saveReceipt(request: RequestState): Promise<CreatedProtocol | 'failed' | 'lost'> {
  const isSamePerson = person.hold();
  const receipt = currentReceipt(request);
  // The place of one that was given up is taken.
  const mayBeThere = receipt.isLost || request.givenUp;
  const found = receipt.created ?? (mayBeThere ? await findLostReceipt(request) : null);
  if (found === undefined) return 'lost';
  const answer = await send(request, found ?? undefined);
  const failure = badStatusOf(answer);
  const saved = failure ? undefined : createdIn(answer.body);
  if (saved) return saved;
  if (isRefusal(answer)) return 'failed';
  // Whoever has signed in meanwhile does not ask about it.
  const added = !found && isSamePerson() && (await findLostReceipt(request));
  if (!added) return 'lost';
  // It may be another one, which nobody could find when it was given up.
  return createdIn((await send(request, added)).body) ?? 'lost';
}
