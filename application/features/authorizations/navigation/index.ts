import '../texts';

export { startRequest } from '../request/start';
export { SolicitationAuthorizationNavigator } from './SolicitationAuthorizationNavigator';
