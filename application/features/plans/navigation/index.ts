import '../texts';

export { ContractSelectionNavigator } from './ContractSelectionNavigator';
