import type { TypePlanBeneficiaryFlow } from '@/features/plans';

import { goTo } from './moves';
import { ContractSelectionScreens, Navigators, Screens, UserCardScreens } from './names';

// Written out, since the feature's own table would load the feature as the app starts.
const forTheApp: TypePlanBeneficiaryFlow = 1;
const forTheStoredCard: TypePlanBeneficiaryFlow = 2;

/** Opens the choice of another beneficiary; without network that is whose stored card is shown. */
export function chooseBeneficiary(isConnected: boolean): void {
  if (!isConnected) {
    goTo(Navigators.USER_CARD_NAVIGATOR, UserCardScreens.CONTRACT_SELECTION, {
      typePlanBeneficiaryFlow: forTheStoredCard,
    });
    return;
  }
  goTo(Screens.CONTRACT_SELECTION, ContractSelectionScreens.CONTRACT_SELECTION_INITIAL, {
    typePlanBeneficiaryFlow: forTheApp,
  });
}
