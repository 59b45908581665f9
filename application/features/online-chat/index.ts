import './texts';

export { CHAT_FLOW, getSelectedChatFlow, logOpenChatEvent } from './events';
export { PhonesBottomDrawer, PhonesDrawer, type PhonesDrawerProps } from './PhonesDrawer';
export { ChatRoom, ChatRoomFlow } from './rooms';
export { useWebView } from './useWebView';
