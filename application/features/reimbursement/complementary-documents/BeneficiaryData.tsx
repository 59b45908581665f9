import { useEffect } from 'react';

import { t } from '@/core/translations';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { HolderStep } from '../kit/holder/HolderStep';
import { useReimbursementSteps } from '../kit/useReimbursementSteps';
import { tell } from './events';
import { useKeep } from './store';
import { stage, supplementLook } from './SupplementStep';

/** Who sends the documents, and how to reach them. */
export function BeneficiaryData() {
  const keep = useKeep();
  const { next } = useReimbursementSteps();
  useEffect(() => tell('SHOW_BENEFICIARY_DATA_SCREEN'), []);
  return (
    <HolderStep
      flow={supplementLook}
      stage={stage(1)}
      title={t('REIMBURSEMENT.CONFIRM_HOLDER_DATA_BEFORE')}
      onBack={goBack}
      onProfile={() => tell('CLICK_GO_TO_PROFILE')}
      onContinue={(contacts) => {
        tell('CLICK_CONTINUE_INFO_CONTACT');
        keep({ contacts });
        next(ReimbursementScreensEnum.SEARCH_CONSULT_REIMBURSEMENT);
      }}
    />
  );
}
