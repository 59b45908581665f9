import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { BeneficiaryData } from './BeneficiaryData';
import { ReimbursementTerms } from './ReimbursementTerms';
import { SearchReimbursement } from './search/SearchReimbursement';
import { SendDocsConference } from './SendDocsConference';
import { Flow, newSupplement } from './store';
import { UploadFiles } from './UploadFiles';

const steps = {
  [ReimbursementScreensEnum.REIMBURSEMENT_TERMS]: { Screen: ReimbursementTerms },
  [ReimbursementScreensEnum.SEARCH_CONSULT_REIMBURSEMENT]: { Screen: SearchReimbursement, needs: 'contacts' },
  [ReimbursementScreensEnum.BENEFICIARY_DATA]: { Screen: BeneficiaryData },
  [ReimbursementScreensEnum.SEND_DOCUMENTS]: { Screen: UploadFiles, needs: 'created' },
  [ReimbursementScreensEnum.CONFERENCE]: { Screen: SendDocsConference, needs: 'created' },
} as const;

/** Holders send more documents for a refund that they asked for before. */
export function ReimbursementSendComplementaryDocumentsNavigator() {
  // Known by the time that the search is reached.
  useFeatureFlagQuery(FeatureNameEnum.ADD__APP_FEATURE_REFUND_VIEW_SUPPLEMENTARY_DOCUMENTS);
  return <Flow steps={steps} known={newSupplement} />;
}
