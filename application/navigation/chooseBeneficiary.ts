import { goTo } from './moves';
import { ContractSelectionScreens, Navigators, Screens, TypePlanBeneficiaryFlow, UserCardScreens } from './names';

/** Opens the choice of another beneficiary; without network that is whose stored card is shown. */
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
