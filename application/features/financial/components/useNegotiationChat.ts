import { loadingStatesEnum } from '@/core/vocabulary';
import { CHAT_FLOW, ChatRoom, logOpenChatEvent, useWebView } from '@/features/online-chat';

const chatRoom = ChatRoom.C_APP_NEGOCIACAO_BETA;

/** The chat with the people of the billing centre. */
export function useNegotiationChat() {
  const { loadingUrl, handleChangeRouteWebView } = useWebView();
  const openChat = () => {
    void handleChangeRouteWebView(chatRoom);
    void logOpenChatEvent({ chatRoom, chatFlow: CHAT_FLOW.HELP });
  };
  return { openChat, isOpening: loadingUrl === loadingStatesEnum.PENDING };
}
