import { badStatusOf } from '@/core/http';
import { t } from '@/core/translations';
import { HttpStatusCode } from '@/core/vocabulary';
import { useToast } from '@/design-system';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { reimbursementService } from '../../kit/ReimbursementService';
import { useFinish } from '../../kit/useFinish';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { useHolderNow } from '../holder/useHolderNow';
import { findLostReceipt } from '../receipt/saveReceipt';
import { protocolOf, useRequest, useRequestOperations } from '../store';
import { fileAgain, firstOther } from './fileAgain';

/** Sends the protocol with all its receipts, as the review shows them. */
export function useFinishRequest() {
  const operations = useRequestOperations();
  const { now, setHolder, keepUnanswered, markFinished } = operations;
  const { holder, isReady } = useHolderNow();
  const { startWith } = useReimbursementSteps();
  const { createToast } = useToast();

  const finishing = useFinish({
    prepare: async () => {
      const found = now().unanswered && (await findLostReceipt(now()));
      if (found) {
        keepUnanswered(found);
        // No request can take it out, and without a file it would keep the whole protocol from being sent.
        createToast({ title: t('REIMBURSEMENT.RECEIPT_STAYS'), duration: 8000 });
        startWith(ReimbursementScreensEnum.SEND_DOCUMENTS_REGISTER);
        return 'elsewhere';
      }
      setHolder(holder);
      return fileAgain(operations);
    },
    send: async () => {
      const created = protocolOf(now());
      const answer = created && (await reimbursementService().patchCompleteRequest(created));
      // Any good status says that it is finished, also without a body.
      return answer && !badStatusOf(answer) ? { ...answer, statusCode: HttpStatusCode.ok } : answer;
    },
    knownNumber: () => protocolOf(now())?.protocol.toString(),
    onDone: markFinished,
  });
  return {
    ...finishing,
    /**
     * The contacts and account of the first receipt that was sent with others than the review shows. Only shown once
     * the protocol is finished.
     */
    former: useRequest((request) => firstOther(request)?.holder),
    contacts: holder.contacts,
    isReady,
  };
}
