import { goTo } from './moves';
import { ContractSelectionScreens, Navigators, Screens, TypePlanBeneficiaryFlow, UserCardScreens } from './names';

/** Lets the member choose another person. Without a network they choose whose stored card they see. */
export function chooseBeneficiary(isConnected: boolean): void {
  if (!isConnected) {
    goTo(Navigators.USER_CARD_NAVIGATOR, UserCardScreens.CONTRACT_SELECTION, {
      typePlanBeneficiaryFlow: TypePlanBeneficiaryFlow.UserCardOffline,
    });
    return;
  }
  goTo(Screens.CONTRACT_SELECTION, ContractSelectionScreens.CONTRACT_SELECTION_INITIAL, {
    typePlanBeneficiaryFlow: TypePlanBeneficiaryFlow.Flow,
  });
}
