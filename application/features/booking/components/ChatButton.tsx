import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { Button } from '@/design-system';
import type { BookingKind } from '@/features/booking-core';
import { ChatRoomFlow, getSelectedChatFlow, logOpenChatEvent, useWebView, type ChatRoom } from '@/features/online-chat';

import { useBooking } from '../flow';

const rooms: Record<BookingKind, ChatRoom> = {
  HEALTH: ChatRoomFlow.NO_HAS_SCHEDULE_HEALTH,
  TELECONSULTATION: ChatRoomFlow.NO_HAS_SCHEDULE_HEALTH,
  ODONTO: ChatRoomFlow.NO_HAS_SCHEDULE_ODONTO,
  EXAM: ChatRoomFlow.NO_HAS_SCHEDULE_EXAM,
};

interface Props {
  mode?: 'contained' | 'outlined';
  /** The chat room, if it is not the usual one for this kind of booking. */
  room?: ChatRoom;
  /** Whether analytics is told that the chat was opened. */
  isCounted?: boolean;
  onPress?: () => void;
  onOpened?: () => void;
}

/** Opens the online chat, for members who don't find what they need. */
export function ChatButton({ mode = 'outlined', room, isCounted = false, onPress, onOpened }: Props) {
  const kind = useBooking(({ schedulingType }) => schedulingType);
  const { loadingUrl, handleChangeRouteWebView } = useWebView();
  const isOpening = loadingUrl === loadingStatesEnum.PENDING;
  const open = async () => {
    onPress?.();
    const chatRoom = room ?? rooms[kind];
    if (isCounted) void logOpenChatEvent({ chatRoom, chatFlow: getSelectedChatFlow(kind) });
    if (await handleChangeRouteWebView(chatRoom)) onOpened?.();
  };
  return (
    <Button mode={mode} loading={isOpening} onPress={() => void open()}>
      {t('COMMON.SPEAK_TO_ONLINE_SUPPORT')}
    </Button>
  );
}
