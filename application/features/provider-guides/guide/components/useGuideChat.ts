import { CHAT_FLOW, logOpenChatEvent, useWebView, type ChatRoom } from '@/features/online-chat';

import { useGuide } from '../store';

/** Opens a room of the online chat, and counts where the member asked for it. */
export function useGuideChat() {
  const isDental = useGuide().name === 'dental';
  const { handleChangeRouteWebView } = useWebView();
  return (chatRoom: ChatRoom, chatFlow = isDental ? CHAT_FLOW.GUIDE_DENTAL : CHAT_FLOW.GUIDE_HEALTH) => {
    void handleChangeRouteWebView(chatRoom);
    void logOpenChatEvent({ chatRoom, chatFlow });
  };
}
