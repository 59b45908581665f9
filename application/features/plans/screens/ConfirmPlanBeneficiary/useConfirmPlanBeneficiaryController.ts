import { useAuth } from '@/core/session';
import { goTo } from '@/navigation/moves';
import { ContractSelectionScreens } from '@/navigation/names';

import { enterApp } from '../../enterApp';
import { TypePlanBeneficiaryFlow } from '../../vocabulary';

export function useConfirmPlanBeneficiaryController() {
  const { selectedPlan, selectedBeneficiary } = useAuth();
  return {
    selectedPlan,
    selectedBeneficiary,
    handleGoToHome: enterApp,
    handleGoToBeneficiarySelection: () =>
      goTo(ContractSelectionScreens.CONTRACT_SELECTION_INITIAL, undefined, {
        typePlanBeneficiaryFlow: TypePlanBeneficiaryFlow.Global,
      }),
  };
}
