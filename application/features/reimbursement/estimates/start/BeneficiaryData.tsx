import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { HolderStep } from '../../kit/holder/HolderStep';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { estimateLook, PreviewRequestStepsValuesEnum, tell, useStepEvent } from '../events';
import { useKeep } from '../store';

/** From here an estimate is worked out at once, or by form. */
export function BeneficiaryData() {
  const keep = useKeep();
  const { next } = useReimbursementSteps();
  const { data: isAutomatic } = useFeatureFlagQuery(FeatureNameEnum.ADD__APP_FEATURE_REFUND_PREVIEW_CALC);
  useStepEvent(PreviewRequestStepsValuesEnum.BENEFICIARY_DATA);
  return (
    <HolderStep
      flow={estimateLook}
      stage={{ activeStep: 1, totalSteps: isAutomatic ? 3 : 4 }}
      title={t('REIMBURSEMENT.CONFIRM_BENEFICIARY_DATA_BEFORE')}
      onBack={(ask) => ask()}
      onContinue={(contacts) => {
        void tell('CLICK_CONTINUE_BUTTON_USER_DATA');
        keep({ contacts });
        const { REIMBURSEMENT_PREVIEW_SELECT_TYPE, TYPE_REQUEST_FORM } = ReimbursementScreensEnum;
        next(isAutomatic ? REIMBURSEMENT_PREVIEW_SELECT_TYPE : TYPE_REQUEST_FORM);
      }}
    />
  );
}
