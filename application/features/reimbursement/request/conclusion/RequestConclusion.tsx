import { useToday } from '@/core/device';
import { dayFirst } from '@/core/utils';
import { goHome } from '@/navigation/moves';
import { ReimbursementNavigatorsEnum, ReimbursementScreensEnum } from '@/navigation/names';

import { ConclusionPage } from '../../kit/ConclusionPage';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { requestFlow, useRequestOperations } from '../store';

/** A request that was sent. */
export function RequestConclusion() {
  const { startWith } = useReimbursementSteps();
  const { beginAnew } = useRequestOperations();
  return (
    <ConclusionPage
      texts={{
        success: 'REIMBURSEMENT.REQUEST.REQUEST_SUCCESS',
        date: 'REIMBURSEMENT.REQUEST.REQUEST_DATE',
        tracking: 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.YOU_CAN_TRACK_REQUEST_STATUS',
        search: 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REIMBURSEMENT_SEARCH',
      }}
      date={dayFirst(useToday())}
      number={requestFlow.useNeeded('finishedProtocol')}
      onNew={() => {
        beginAnew();
        startWith(ReimbursementScreensEnum.HOLDER_DATA);
      }}
      consultation={ReimbursementNavigatorsEnum.REIMBURSEMENT_CONSULT_NAVIGATOR}
      onClose={goHome}
    />
  );
}
