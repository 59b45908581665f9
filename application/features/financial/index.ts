import './texts';

import { later } from '@/design-system';

export { goToMyInvoices } from './rules/ways';
export { getPaymentsHistoryYear } from './services/myFinance';
export { EletronicBillModals } from './subscription/EletronicBillModals';
export { useEletronicBillService } from './subscription/useEletronicBillService';

export const MyFinancialSection = later(() => import('./components/MyFinancialSection'), 'MyFinancialSection');
