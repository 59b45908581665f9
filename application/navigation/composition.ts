// What the lower rooms need of the higher ones is handed down here, once, as the app starts.
import './texts';

import { networkStatus } from '@/core/platform/network';
import { offerToJourneys } from '@/core/platform/testHandle';
import { connectSession, session } from '@/core/session';
import { settings } from '@/core/settings';
import { connectSideActions, useThemeStore } from '@/design-system';
import { useServicesMenu } from '@/features/services';

import { Config, FrameConfig, SignedOffConfig } from './config';
import { SideActions } from './header-actions/SideActions';
import { goTo } from './moves';
import type { CardOperations } from './signedIn/offlineCards';

connectSideActions(SideActions);

offerToJourneys({
  goTo,
  settings,
  signedInRoutes: Object.keys({ ...FrameConfig, ...Config }),
  signedOffRoutes: Object.keys(SignedOffConfig),
});

const memberCard = () => import('@/features/member-card');

connectSession({
  getMemberCards: async () => (await memberCard()).getMemberCards(),
  useServicesMenu,
  sendPushContact: async (contact) =>
    (await import('@/features/notifications')).useMarketingCloud().setPushData(contact),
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
