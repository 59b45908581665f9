import './texts';

export { NotificationsButton } from './components/NotificationsButton';
export { NotificationsScreen } from './NotificationsScreen';
