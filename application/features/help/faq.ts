import { useMutation } from '@tanstack/react-query';

import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { t } from '@/core/translations';
import { openLink } from '@/design-system';
import { addressIn } from '@/features/links';
import { goTo } from '@/navigation/moves';
import { holdOverlay } from '@/navigation/place';
import { Screens } from '@/navigation/names';

import { HelpService } from './HelpService';

interface Outcome {
  onSuccess?: (answer: { url: string }) => void;
  onError?: (error: Error) => void;
}

/** Asks for the address of the frequent questions. Whoever has gone on meanwhile hears nothing of it. */
export function useGetFaqUrlMutation({ onSuccess, onError }: Outcome) {
  const service = new HelpService();
  return useMutation({
    mutationKey: [service.routes.getFaqUrl],
    mutationFn: async () => {
      const url = addressIn(await service.getFAQUrl());
      if (!url) throw new Error('Failed to get FAQ URL');
      return { url };
    },
    onMutate: holdOverlay,
    onSuccess: (answer, _, isHere) => {
      if (isHere()) onSuccess?.(answer);
    },
    onError: (error, _, isHere) => {
      if (isHere?.()) onError?.(error);
    },
  });
}

/** Opens the page of frequent questions; `onEmbedScreenClose` is called when the member leaves it. */
export function handleFaqRedirect(url: string, onEmbedScreenClose?: () => void): void {
  if (appBrand !== BrandsTypeEnum.RIRUDIVIR) void openLink(url);
  else goTo(Screens.EMBED, undefined, { url, title: t('HELP.HELP_TEXT') }, { onEmbedScreenClose });
}
