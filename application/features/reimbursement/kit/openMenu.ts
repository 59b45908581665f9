import { goTo } from '@/navigation/moves';
import { Navigators, ReimbursementScreens } from '@/navigation/names';

/** Ends a flow at the menu that is open below it; what was entered is gone then. */
export const openMenu = () => goTo(Navigators.REIMBURSEMENT_NAVIGATOR, ReimbursementScreens.SERVICES_SELECTION);
