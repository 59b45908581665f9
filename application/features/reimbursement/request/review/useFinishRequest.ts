import { t } from '@/core/translations';
import { useToast } from '@/design-system';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { reimbursementService } from '../../kit/ReimbursementService';
import { useFinish } from '../../kit/useFinish';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { useHolderNow } from '../holder/useHolderNow';
import { findLostReceipt } from '../receipt/saveReceipt';
import { currentReceipt, protocolOf, useRequest, useRequestOperations } from '../store';
import { fileAgain, firstOther } from './fileAgain';

/** Sends the protocol with all its receipts, as the review shows them. */
export function useFinishRequest() {
  const operations = useRequestOperations();
  const { now, setHolder, settleGivenUp, markFinished } = operations;
  const { holder, isReady } = useHolderNow();
  const { startWith } = useReimbursementSteps();
  const { createToast } = useToast();

  const finishing = useFinish({
    prepare: async () => {
      if (now().givenUp) {
        const found = await findLostReceipt(now());
        if (found === undefined) return 'failed';
        settleGivenUp(found);
        if (found) {
          // Nothing takes it out of the protocol again, and without a file it would keep all of it back.
          createToast({ title: t('REIMBURSEMENT.RECEIPT_STAYS'), duration: 5000 });
          startWith(ReimbursementScreensEnum.SEND_DOCUMENTS_REGISTER);
          return 'elsewhere';
        }
      }
      setHolder(holder);
      return fileAgain(operations);
    },
    send: async () => {
      const created = protocolOf(now());
      return created && reimbursementService().patchCompleteRequest(created);
    },
    knownNumber: () => protocolOf(now())?.protocol.toString(),
    onDone: markFinished,
  });
  return {
    ...finishing,
    /** Only told once it was sent. */
    former: useRequest((request) => firstOther(request)?.holder),
    contacts: holder.contacts,
    isReady,
    /** What arrived without all of its therapies is sent whole before anything else. */
    unlessTorn: (change: () => void) =>
      finishing.unlessClosed(() => (currentReceipt(now()).holder ? change() : finishing.fail())),
  };
}
