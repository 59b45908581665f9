import { useEffect, useState } from 'react';

import { SHOW_FAQ, WHATSAPP_BOT_LINK } from '@/core/brand';
import { showUnexpectedError } from '@/core/feedback';
import { useAuth, useCanceledContract } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { openLink } from '@/design-system';
import { CHAT_FLOW, logOpenChatEvent } from '@/features/online-chat';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

import { handleFaqRedirect, useGetFaqUrlMutation } from '../../faq';
import { isWithinBusinessHours } from '../../rules/isWithinBusinessHours';

/** Milliseconds for which the page says that it loads. It waits for no answer. */
const settlingTime = 2000;

export function useHelpController() {
  const { infosBeneficiary, selectedBeneficiary } = useAuth();
  const { isCancelled } = useCanceledContract();
  const { data: hasBusinessHours } = useFeatureFlagQuery(FeatureNameEnum.TALK_TO_US_MESSAGE);
  const faq = useGetFaqUrlMutation({
    onSuccess: ({ url }) => handleFaqRedirect(url),
    onError: () => showUnexpectedError(),
  });
  const [isLoading, setIsLoading] = useState(true);
  const [isClosed, setIsClosed] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLoading(false), settlingTime);
    return () => clearTimeout(timer);
  }, []);

  return {
    isLoading,
    showFaqSection: SHOW_FAQ && !isCancelled,
    isWoman: infosBeneficiary?.beneficiary.flSexoUsuarioC === 'FEMININO' && (selectedBeneficiary?.idadeC ?? 0) >= 18,
    isFaqPending: faq.isPending,
    openFaq: () => faq.mutate(),
    openChatOptions: () => {
      goTo(Screens.CHAT_OPTIONS);
      void logOpenChatEvent({ chatRoom: Screens.CHAT_OPTIONS, chatFlow: CHAT_FLOW.HELP });
    },
    openBot: () => void openLink(WHATSAPP_BOT_LINK),
    openContactForm: () => {
      if (!hasBusinessHours || isWithinBusinessHours()) goTo(Screens.CONTACT_US);
      else setIsClosed(true);
    },
    isServiceUnavailableModalVisible: isClosed,
    handleCloseServiceUnavailableModal: () => setIsClosed(false),
  };
}
