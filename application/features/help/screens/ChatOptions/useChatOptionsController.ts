import { useOpening } from '@/core/query';
import { useAuth, useCanceledContract, useIsWithoutRights } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import { addressIn } from '@/features/links';
import { CHAT_FLOW, logOpenChatEvent, useWebView } from '@/features/online-chat';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

import { HelpService } from '../../HelpService';
import { chatOptionsFor, type ChatOption } from '../../rules/chatOptions';

export function useChatOptionsController() {
  const { selectedPlan } = useAuth();
  const { isCancelled } = useCanceledContract();
  const { isWithoutRight = false } = useIsWithoutRights();
  const { data: answersByMessage = false, isPlaceholderData } = useFeatureFlagQuery(FeatureNameEnum.ROOM_CHAT);
  const { handleChangeRouteWebView } = useWebView();

  const form = useOpening(async () => {
    const url = addressIn(await new HelpService().getTeaUrl());
    if (!url) throw new Error('Failed to get the form');
    return () => goTo(Screens.EMBED, undefined, { title: t('HELP.TEA_FIRST_CONSULT'), url, noMargin: true });
  });

  const choose = ({ room }: ChatOption) => {
    if (!room) return form.open();
    void handleChangeRouteWebView(room);
    void logOpenChatEvent({ chatRoom: room, chatFlow: CHAT_FLOW.HELP });
  };

  return {
    isLoading: isPlaceholderData,
    hasDescriptions: answersByMessage,
    options: chatOptionsFor({ answersByMessage, planType: selectedPlan?.tipoPlanoC, isCancelled, isWithoutRight }),
    /** The only option without a chat room. */
    isFormOpening: form.isOpening,
    choose,
  };
}
