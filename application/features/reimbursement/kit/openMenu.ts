import { goTo } from '@/navigation/moves';
import { Navigators, ReimbursementScreens } from '@/navigation/names';

/** Ends a flow and opens the menu of reimbursement below it. What the member has entered is lost. */
export const openMenu = () => goTo(Navigators.REIMBURSEMENT_NAVIGATOR, ReimbursementScreens.SERVICES_SELECTION);
