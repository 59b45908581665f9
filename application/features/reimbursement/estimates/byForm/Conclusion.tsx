import { ReimbursementNavigatorsEnum, ReimbursementScreensEnum } from '@/navigation/names';

import { ConclusionPage } from '../../kit/ConclusionPage';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { newEstimate, useKeep, useNeeded } from '../store';

/** A case that was sent. */
export function Conclusion() {
  const { startWith } = useReimbursementSteps();
  const keep = useKeep();
  const { request } = useNeeded('created');
  return (
    <ConclusionPage
      texts={{
        success: 'REIMBURSEMENT.PREVIEW_REQUEST_FLOW.REQUEST_SUCCESS',
        date: 'REIMBURSEMENT.PREVIEW_REQUEST_FLOW.REQUEST_DATE',
        tracking: 'REIMBURSEMENT.PREVIEW_REQUEST_FLOW.REQUEST_SUCCESS_DESCRIPTION',
        search: 'REIMBURSEMENT.PREVIEW_REQUEST_FLOW.CHECK_REIMBURSEMENT_PREVIEW',
      }}
      number={String(request)}
      onNew={() => {
        keep({ ...newEstimate(), created: undefined });
        startWith(ReimbursementScreensEnum.BENEFICIARY_DATA);
      }}
      consultation={ReimbursementNavigatorsEnum.REIMBURSEMENT_PREVIEW_CONSULT_NAVIGATOR}
    />
  );
}
