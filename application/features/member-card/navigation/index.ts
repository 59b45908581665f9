import '../texts';

export { UserCardNavigator } from './UserCardNavigator';
