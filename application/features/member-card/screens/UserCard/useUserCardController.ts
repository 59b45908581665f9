import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useNetworkStatus } from '@/core/platform/network';
import { RegisterEvent, ServicesTaggingEnum } from '@/core/reporting';
import { useAuth, useUserCardOffline } from '@/core/session';
import { TypePlanBeneficiaryFlow } from '@/features/plans';
import { goTo } from '@/navigation/moves';
import { ContractSelectionScreens, Screens } from '@/navigation/names';

import { useAddToWallet } from './useAddToWallet';
import { useCardPicture } from './useCardPicture';
import { useMemberCards } from './useMemberCards';

function changeBeneficiary(): void {
  void RegisterEvent(ServicesTaggingEnum.CLICK_CHANGE_BENEFICIARY);
  goTo(Screens.CONTRACT_SELECTION, ContractSelectionScreens.CONTRACT_SELECTION_INITIAL, {
    typePlanBeneficiaryFlow: TypePlanBeneficiaryFlow.Flow,
    hideWithoutdBeneficiary: true,
  });
}

export function useUserCardController() {
  const isConnected = useNetworkStatus() === true;
  const { selectedBeneficiary } = useAuth();
  const offline = useUserCardOffline();
  const cards = useMemberCards(isConnected);
  const { data } = cards;

  const planType = (isConnected ? selectedBeneficiary : offline.selectedBeneficiary)?.tipoPlanoC;
  const [chosen, setIndex] = useState(0);
  const index = Math.min(chosen, Math.max(0, (data?.length ?? 0) - 1));
  useFocusEffect(useCallback(() => setIndex(0), []));

  return {
    ...cards,
    isConnected,
    planType,
    index,
    setIndex,
    handleChangeBeneficiary: changeBeneficiary,
    ...useAddToWallet(planType),
    ...useCardPicture(data?.[index]),
  };
}

export type UserCardController = ReturnType<typeof useUserCardController>;
