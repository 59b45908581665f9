import './texts';

export { NotificationsButton } from './components/NotificationsButton';
export { useMarketingCloud } from './marketingCloud';
export { NotificationsScreen } from './NotificationsScreen';
