import '../texts';

export { MyFinancialNavigator } from './MyFinancialNavigator';
