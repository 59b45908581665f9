export { onExpiredToken, onUnexpectedError, showExpiredToken, showUnexpectedError, type RouteTarget } from './channels';
