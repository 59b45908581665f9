import { ReimbursementScreensEnum } from '@/navigation/names';

import { SelectService } from './service/SelectService';
import { newRequest, requestFlow } from './store';
import { ReimbursementTerms } from './terms/ReimbursementTerms';

const { Flow } = requestFlow;
const options = { animation: 'ios_from_right' } as const;

const steps = {
  [ReimbursementScreensEnum.REIMBURSEMENT_TERMS]: { Screen: ReimbursementTerms, options },
  [ReimbursementScreensEnum.SELECT_SERVICE]: { Screen: SelectService, needs: 'contacts', options },
} as const;

/** A request for reimbursement, from its terms to its protocol number. */
export const ReimbursementRequestNavigator = () => <Flow steps={steps} known={newRequest} />;
