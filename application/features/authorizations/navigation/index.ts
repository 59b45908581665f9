import '../texts';

export { SolicitationAuthorizationNavigator } from './SolicitationAuthorizationNavigator';
