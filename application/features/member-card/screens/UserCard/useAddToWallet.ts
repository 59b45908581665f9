import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { Platform } from 'react-native';

import { appBrand } from '@/core/brand';
import { addToWallet } from '@/core/platform/wallet';
import { RegisterEvent, SendError } from '@/core/reporting';
import { useCanceledContract } from '@/core/session';
import { t } from '@/core/translations';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { useToast } from '@/design-system';
import { holdPress } from '@/navigation/place';

import { UserCardService } from '../../services/UserCardService';

/** Asks for the pass of the selected beneficiary's card, once for each call. */
export function useDownloadWalletFileMutation() {
  const [service] = useState(() => new UserCardService());
  return useMutation({ mutationFn: () => service.downloadWalletFile() });
}

/** The way of the card in view into the phone's wallet. */
export function useAddToWallet(planType?: string) {
  const isOnIos = Platform.OS === 'ios';
  const { data: isEnabled, isPlaceholderData } = useFeatureFlagQuery(
    isOnIos ? FeatureNameEnum.WALLET_IOS : FeatureNameEnum.WALLET_ANDROID,
  );
  const { isCancelled } = useCanceledContract();
  const { mutateAsync, isPending } = useDownloadWalletFileMutation();
  const { createToast } = useToast();

  const onAddUserCardToWallet = async () => {
    const dispositivo = isOnIos ? 'ios' : 'android';
    void RegisterEvent('click_adicionar_wallet', { plano: planType, dispositivo, operadora: appBrand });
    const isHere = holdPress();
    try {
      const { data } = await mutateAsync();
      if (!isHere()) return;
      if (!data) throw new Error('The wallet pass is empty.');
      await addToWallet(data);
    } catch (error) {
      SendError(error);
      createToast({ title: t('USER_CARD.WALLET_FAILED'), duration: 3000 });
    }
  };

  return {
    isWalletUnknown: isPlaceholderData && !isCancelled,
    shouldShowWalletButton: isEnabled === true && !isCancelled,
    isDownloadingWallet: isPending,
    onAddUserCardToWallet,
  };
}
