import '../texts';

export { AvailableFeatures } from '../screens/AvailableFeatures/AvailableFeatures';
export { DeficiencyDetails } from '../screens/DeficiencyDetails/DeficiencyDetails';
export { ContractSelectionNavigator } from './ContractSelectionNavigator';
