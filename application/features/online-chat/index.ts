import './texts';

export { CHAT_FLOW, getSelectedChatFlow, logOpenChatEvent, type ChatFlow } from './events';
export { ChatRoom, ChatRoomFlow } from './rooms';
export { useWebView } from './useWebView';
