import '../texts';

export { MyReferralsNavigator } from './MyReferralsNavigator';
