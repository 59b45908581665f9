import { failureOf } from '@/core/http';

import { createdIn, type CreatedProtocol } from '../../kit/createdProtocol';
import { reimbursementService } from '../../kit/ReimbursementService';
import { currentReceipt, protocolOf, type RequestState } from '../store';
import { requestDataOf } from './wire';

function send(request: RequestState) {
  const service = reimbursementService();
  const receipt = currentReceipt(request);
  const requestData = requestDataOf(request, receipt);
  if (receipt.created) return service.putEditRequest({ requestData, ...receipt.created });
  const created = protocolOf(request);
  if (!created) return service.createReimbursementRequest({ requestData });
  const { protocol, protocolCode } = created;
  // The protocol goes by the patient of its first receipt.
  const userCode = request.receipts[0]?.saved?.patient.beneficiary?.value.code;
  return service.patchReimbursementRequest({
    requestData: { requestData, refundData: { protocolCode, userCode } },
    refundProtocol: protocol,
  });
}

/** Begins the protocol, adds the current receipt to it or changes it there. Nothing when it is not known to be saved. */
export async function saveReceipt(request: RequestState): Promise<CreatedProtocol | undefined> {
  const { statusCode, body } = await send(request);
  return failureOf({ statusCode }) ? undefined : createdIn(body);
}
