import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { Conclusion } from './byForm/Conclusion';
import { Conference } from './byForm/Conference';
import { SendDocuments } from './byForm/SendDocuments';
import { TypeRequestForm } from './byForm/TypeRequestForm';
import { CompletedPreviewScreen } from './instant/CompletedPreview';
import { ReimbursementTypeRequestSelectScreen } from './instant/TypeRequestSelect';
import { BeneficiaryData } from './start/BeneficiaryData';
import { ReimbursementPreviewSelectTypeScreen } from './start/ReimbursementPreviewSelectType';
import { ReimbursementTerms } from './start/ReimbursementTerms';
import { Flow, newEstimate } from './store';

const steps = {
  [ReimbursementScreensEnum.REIMBURSEMENT_TERMS]: { Screen: ReimbursementTerms },
  [ReimbursementScreensEnum.REIMBURSEMENT_PREVIEW_SELECT_TYPE]: {
    Screen: ReimbursementPreviewSelectTypeScreen,
    needs: 'contacts',
  },
  [ReimbursementScreensEnum.BENEFICIARY_DATA]: { Screen: BeneficiaryData },
  [ReimbursementScreensEnum.SEND_DOCUMENTS]: { Screen: SendDocuments, needs: 'created' },
  [ReimbursementScreensEnum.TYPE_REQUEST_FORM]: { Screen: TypeRequestForm, needs: 'contacts' },
  [ReimbursementScreensEnum.TYPE_REQUEST_SELECT]: { Screen: ReimbursementTypeRequestSelectScreen, needs: 'contacts' },
  [ReimbursementScreensEnum.CONFERENCE]: { Screen: Conference, needs: 'created' },
  [ReimbursementScreensEnum.COMPLETED_PREVIEW]: { Screen: CompletedPreviewScreen, needs: 'result' },
  [ReimbursementScreensEnum.CONCLUSION]: { Screen: Conclusion, options: { gestureEnabled: false } },
} as const;

/** What a reimbursement would pay: worked out at once, or by an analysis of the case. */
export function ReimbursementPreviewRequestNavigator() {
  // Known by the time that it decides which of the two it will be.
  useFeatureFlagQuery(FeatureNameEnum.ADD__APP_FEATURE_REFUND_PREVIEW_CALC);
  return <Flow steps={steps} known={newEstimate} />;
}
