import { useEffect } from 'react';

import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { RequestConclusion } from './conclusion/RequestConclusion';
import { SendDocuments } from './files/SendDocuments';
import { HolderData } from './holder/HolderData';
import { ReceiptRegister } from './receipt/ReceiptRegister';
import { Conference } from './review/Conference';
import { SelectService } from './service/SelectService';
import { newRequest, requestFlow, useRequestOperations } from './store';
import { ReimbursementTerms } from './terms/ReimbursementTerms';
import { TherapyForm } from './therapy/TherapyForm';
import { TherapyProcedures } from './therapy/TherapyProcedures';
import { TherapyReview } from './therapy/TherapyReview';

const { Flow } = requestFlow;
const options = { animation: 'ios_from_right' } as const;

const steps = {
  [ReimbursementScreensEnum.REIMBURSEMENT_TERMS]: { Screen: ReimbursementTerms, options },
  [ReimbursementScreensEnum.HOLDER_DATA]: { Screen: HolderData, options },
  [ReimbursementScreensEnum.SELECT_SERVICE]: { Screen: SelectService, needs: 'contacts', options },
  [ReimbursementScreensEnum.RECEIPT_REGISTER]: { Screen: ReceiptRegister, needs: 'service', options },
  [ReimbursementScreensEnum.THERAPY_FORM]: { Screen: TherapyForm, needs: 'service', options },
  [ReimbursementScreensEnum.THERAPY_PROCEDURES]: { Screen: TherapyProcedures, needs: 'service', options },
  [ReimbursementScreensEnum.THERAPY_REVIEW]: { Screen: TherapyReview, needs: 'service', options },
  [ReimbursementScreensEnum.SEND_DOCUMENTS_REGISTER]: { Screen: SendDocuments, needs: 'service', options },
  [ReimbursementScreensEnum.CONFERENCE]: { Screen: Conference, needs: 'service', options },
  [ReimbursementScreensEnum.CONCLUSION]: {
    Screen: RequestConclusion,
    needs: 'finishedProtocol',
    options: { ...options, gestureEnabled: false },
  },
} as const;

function TherapySwitch() {
  const { data: hasTherapies = false } = useFeatureFlagQuery(FeatureNameEnum.THERAPY_REQUEST_REIMBURSEMENT);
  const { followSwitch } = useRequestOperations();
  useEffect(() => followSwitch(hasTherapies), [hasTherapies, followSwitch]);
  return null;
}

/** A request for reimbursement, from its terms to its protocol number. */
export const ReimbursementRequestNavigator = () => (
  <Flow steps={steps} known={newRequest}>
    <TherapySwitch />
  </Flow>
);
