import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { useAuth, useCanceledContract, useIsWithoutRights } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { addressIn } from '@/features/links';
import { CHAT_FLOW, logOpenChatEvent, useWebView } from '@/features/online-chat';
import { goTo } from '@/navigation/moves';
import { holdPlace } from '@/navigation/place';
import { Screens } from '@/navigation/names';

import { HelpService } from '../../HelpService';
import { chatOptionsFor, type ChatOption } from '../../rules/chatOptions';

export function useChatOptionsController() {
  const { selectedPlan } = useAuth();
  const { isCancelled } = useCanceledContract();
  const { isWithoutRight = false } = useIsWithoutRights();
  const { data: answersByMessage = false, isPlaceholderData } = useFeatureFlagQuery(FeatureNameEnum.ROOM_CHAT);
  const { loadingUrl, handleChangeRouteWebView } = useWebView();
  const [chosen, setChosen] = useState<string>();

  const form = useMutation({
    mutationFn: async () => {
      const url = addressIn(await new HelpService().getTeaUrl());
      if (!url) throw new Error('Failed to get the form');
      return url;
    },
    onMutate: holdPlace,
    onSuccess: (url, _, isHere) => {
      if (isHere()) goTo(Screens.EMBED, undefined, { title: t('HELP.TEA_FIRST_CONSULT'), url, noMargin: true });
    },
    onError: (_, __, isHere): void => {
      if (isHere?.()) showUnexpectedError(() => form.mutate());
    },
  });

  const choose = ({ name, room }: ChatOption) => {
    setChosen(name);
    if (!room) return form.mutate();
    void handleChangeRouteWebView(room);
    void logOpenChatEvent({ chatRoom: room, chatFlow: CHAT_FLOW.HELP });
  };

  return {
    isLoading: isPlaceholderData,
    hasDescriptions: answersByMessage,
    options: chatOptionsFor({ answersByMessage, planType: selectedPlan?.tipoPlanoC, isCancelled, isWithoutRight }),
    busyOption: form.isPending || loadingUrl === loadingStatesEnum.PENDING ? chosen : undefined,
    choose,
  };
}
