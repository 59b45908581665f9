import { goTo } from '@/navigation/moves';
import { MyFinancialScreens, Navigators } from '@/navigation/names';

/** Opens the list of bills. */
export const goToMyInvoices = () => goTo(Navigators.MY_FINANCIAL_NAVIGATOR, MyFinancialScreens.INVOICE_HISTORY);
