import '../texts';

export { MyHospitalizationNavigator } from './MyHospitalizationNavigator';
