import './texts';

export { CHAT_FLOW, getSelectedChatFlow, logOpenChatEvent } from './events';
export { ChatRoom, ChatRoomFlow } from './rooms';
export { useWebView } from './useWebView';
