import { useRoute } from '@react-navigation/native';

import { ReimbursementNavigatorsEnum, ReimbursementScreensEnum } from '@/navigation/names';

import { ConclusionPage } from '../../kit/ConclusionPage';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { newEstimate, useKeep } from '../store';

/** A case that was sent, as the route names it. */
export function Conclusion() {
  const { startWith } = useReimbursementSteps();
  const keep = useKeep();
  const { date = '', request = '' } = (useRoute().params ?? {}) as { date?: string; request?: string };
  return (
    <ConclusionPage
      texts={{
        success: 'REIMBURSEMENT.PREVIEW_REQUEST_FLOW.REQUEST_SUCCESS',
        date: 'REIMBURSEMENT.PREVIEW_REQUEST_FLOW.REQUEST_DATE',
        tracking: 'REIMBURSEMENT.PREVIEW_REQUEST_FLOW.REQUEST_SUCCESS_DESCRIPTION',
        search: 'REIMBURSEMENT.PREVIEW_REQUEST_FLOW.CHECK_REIMBURSEMENT_PREVIEW',
      }}
      date={date}
      number={request}
      onNew={() => {
        keep({ ...newEstimate(), created: undefined });
        startWith(ReimbursementScreensEnum.BENEFICIARY_DATA);
      }}
      consultation={ReimbursementNavigatorsEnum.REIMBURSEMENT_PREVIEW_CONSULT_NAVIGATOR}
    />
  );
}
