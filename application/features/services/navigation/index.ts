import '../texts';

export { AddtionalCoveragesScreen } from '../screens/AddtionalCoveragesScreen';
export { ServicesNavigator } from './ServicesNavigator';
