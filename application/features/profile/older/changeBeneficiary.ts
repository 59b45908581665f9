import { RegisterEvent, ServicesTaggingEnum } from '@/core/reporting';
import { TypePlanBeneficiaryFlow } from '@/features/plans';
import { goTo } from '@/navigation/moves';
import { ContractSelectionScreens, Screens } from '@/navigation/names';

/** Opens the choice of plan and beneficiary, which then holds for the whole app. */
export function changeBeneficiary() {
  void RegisterEvent(ServicesTaggingEnum.PROFILE_CHANGE_BENEFICIARY);
  goTo(Screens.CONTRACT_SELECTION, ContractSelectionScreens.CONTRACT_SELECTION_INITIAL, {
    typePlanBeneficiaryFlow: TypePlanBeneficiaryFlow.Flow,
  });
}
