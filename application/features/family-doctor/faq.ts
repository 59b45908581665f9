import { useMutation } from '@tanstack/react-query';

import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { t } from '@/core/translations';
import { HttpStatusCode } from '@/core/vocabulary';
import { openLink } from '@/design-system';
import { HelpService, type FaqUrlResponse } from '@/features/help';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

interface Outcome {
  onSuccess?: (answer: FaqUrlResponse) => void;
  onError?: (error: Error) => void;
}

export function useGetFaqUrlMutation({ onSuccess, onError }: Outcome) {
  const service = new HelpService();
  return useMutation({
    mutationKey: [service.routes.getFaqUrl],
    mutationFn: async () => {
      const { statusCode, body } = await service.getFAQUrl();
      if (statusCode !== HttpStatusCode.ok || !body) throw new Error('Failed to get FAQ URL');
      return body;
    },
    onSuccess,
    onError,
  });
}

/** Opens the page of frequent questions; `onEmbedScreenClose` is called when the member leaves it. */
export function handleFaqRedirect(url: string, onEmbedScreenClose?: () => void): void {
  if (appBrand !== BrandsTypeEnum.RIRUDIVIR) void openLink(url);
  else goTo(Screens.EMBED, undefined, { url, title: t('HELP.HELP_TEXT') }, { onEmbedScreenClose });
}

export const useFaqRedirect = () => ({ handleFaqRedirect });
