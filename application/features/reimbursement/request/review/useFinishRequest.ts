import { reimbursementService } from '../../kit/ReimbursementService';
import { useFinish } from '../../kit/useFinish';
import { protocolOf, useRequestOperations } from '../store';

/** Sends the protocol with all its receipts. */
export function useFinishRequest() {
  const { now, markFinished } = useRequestOperations();
  return useFinish({
    send: () => {
      const created = protocolOf(now());
      return created && reimbursementService().patchCompleteRequest(created);
    },
    knownNumber: () => protocolOf(now())?.protocol.toString(),
    onDone: markFinished,
  });
}
