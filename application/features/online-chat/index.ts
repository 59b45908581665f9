import './texts';

export { ChatRoom, ChatRoomFlow } from './rooms';
export { useWebView } from './useWebView';
