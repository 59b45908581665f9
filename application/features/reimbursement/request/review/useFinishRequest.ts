import { useState } from 'react';

import { badStatusOf, isRefusal } from '@/core/http';
import { t } from '@/core/translations';
import { HttpStatusCode } from '@/core/vocabulary';
import { useToast } from '@/design-system';
import { useBankAccount } from '@/features/bank-account';
import { ReimbursementScreensEnum } from '@/navigation/names';

import type { CreatedProtocol } from '../../kit/createdProtocol';
import { reimbursementService } from '../../kit/ReimbursementService';
import { useFinish } from '../../kit/useFinish';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { findLostReceipt } from '../receipt/saveReceipt';
import { protocolOf, useRequestOperations } from '../store';
import { fileAgain } from './fileAgain';

/** Sends the protocol with all its receipts, as the review shows them. */
export function useFinishRequest() {
  const operations = useRequestOperations();
  const { now, setHolder, keepUnanswered, markSent, markFinished } = operations;
  const { account } = useBankAccount();
  const { startWith } = useReimbursementSteps();
  const { createToast } = useToast();
  const [isAsBefore, setIsAsBefore] = useState(false);

  const finishing = useFinish({
    send: async () => {
      const found = now().unanswered && (await findLostReceipt(now()));
      if (found) {
        keepUnanswered(found);
        // No request can take it out, and without a file it would keep the whole protocol from being sent.
        createToast({ title: t('REIMBURSEMENT.RECEIPT_STAYS'), duration: 8000 });
        startWith(ReimbursementScreensEnum.SEND_DOCUMENTS_REGISTER);
        return undefined;
      }
      // The money goes to the account that the review shows.
      if (account) setHolder({ bank: account });
      const obstacle = await fileAgain(operations);
      // A protocol that is finished refuses changes, but still accepts another finish.
      const isTooLate = obstacle === 'refused' && now().mayBeFinished;
      if (obstacle && !isTooLate) return { statusCode: 0 };
      const answer = await reimbursementService().patchCompleteRequest(protocolOf(now()) as CreatedProtocol);
      if (!isRefusal(answer)) markSent();
      setIsAsBefore(isTooLate);
      // Any good status says that it is finished, also without a body.
      return badStatusOf(answer) ? answer : { ...answer, statusCode: HttpStatusCode.ok };
    },
    knownNumber: () => protocolOf(now())?.protocol.toString(),
    onDone: markFinished,
  });
  return { finishing, isAsBefore };
}
