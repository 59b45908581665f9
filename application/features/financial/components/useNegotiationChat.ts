import { loadingStatesEnum } from '@/core/vocabulary';
import { CHAT_FLOW, ChatRoom, logOpenChatEvent, useWebView } from '@/features/online-chat';

const chatRoom = ChatRoom.C_APP_NEGOCIACAO_BETA;

/** The chat with the people of the billing centre. `countsOpened`: only a chat that has opened is counted. */
export function useNegotiationChat(countsOpened = false) {
  const { loadingUrl, handleChangeRouteWebView } = useWebView();
  const openChat = async () => {
    const opening = handleChangeRouteWebView(chatRoom);
    if (countsOpened && !(await opening)) return;
    void logOpenChatEvent({ chatRoom, chatFlow: CHAT_FLOW.HELP });
  };
  return { openChat, isOpening: loadingUrl === loadingStatesEnum.PENDING };
}
