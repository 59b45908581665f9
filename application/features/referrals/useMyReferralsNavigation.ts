import { goTo } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

const handleNavigateToAuthorizationsList = () =>
  goTo(Navigators.SOLICITATION_AUTHORIZATION_NAVIGATOR, 'AuthorizationsList');

/** The way from a referral to its authorization. */
export const useMyReferralsNavigation = () => ({ handleNavigateToAuthorizationsList });
