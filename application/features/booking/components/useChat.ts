import { loadingStatesEnum } from '@/core/vocabulary';
import { getSelectedChatFlow, logOpenChatEvent, useWebView, type ChatRoom } from '@/features/online-chat';

import { useBooking } from '../flow';

/** Opens the online chat from a step. */
export function useChat() {
  const kind = useBooking(({ schedulingType }) => schedulingType);
  const { loadingUrl, handleChangeRouteWebView } = useWebView();
  return {
    isOpening: loadingUrl === loadingStatesEnum.PENDING,
    openChat: (room: ChatRoom) => {
      void handleChangeRouteWebView(room);
      void logOpenChatEvent({ chatRoom: room, chatFlow: getSelectedChatFlow(kind) });
    },
  };
}
