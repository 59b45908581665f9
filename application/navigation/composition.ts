// What the lower rooms need of the higher ones is handed down here, once, as the app starts.
import './texts';

import { networkStatus } from '@/core/platform/network';
import { connectSession, session } from '@/core/session';
import { connectSideActions, useThemeStore } from '@/design-system';

import { disabledModules, disabledModulesSignedOff } from './config';
import { SideActions } from './header-actions/SideActions';
import { closeRoutes } from './moves';
import type { CardOperations } from './signedIn/offlineCards';

closeRoutes([...disabledModules, ...disabledModulesSignedOff]);

connectSideActions(SideActions);

const memberCard = () => import('@/features/member-card');

connectSession({
  getMemberCards: async () => (await memberCard()).getMemberCards(),
  setTheme(cardModel) {
    const { setThemeFromWallet, resetTheme } = useThemeStore.getState();
    if (cardModel) setThemeFromWallet(cardModel);
    // Without network nobody can say which colours are the member's: the stored ones stay.
    else if (!session().token || networkStatus() !== false) resetTheme();
  },
});

/** The member card's part in the background download. */
export const cardOperations: CardOperations = {
  getAccessToken: async (beneficiary) => (await memberCard()).getAccessToken(beneficiary),
  getUserCard: async (answer) => (await memberCard()).getUserCard(answer),
  saveCards: async (cards) => (await memberCard()).saveCards(cards),
};
