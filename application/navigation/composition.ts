// Gives the lower rooms what they need from features and navigation, which they must not import. This runs once, when
// the app starts.
import './texts';

import { offerToJourneys } from '@/core/platform/testHandle';
import { connectSession } from '@/core/session';
import { settings } from '@/core/settings';
import { connectSideActions, useThemeStore } from '@/design-system';
import { useServicesMenu } from '@/features/services';

import { Config, FrameConfig, SignedOffConfig } from './config';
import { SideActions } from './header-actions/SideActions';
import { goTo } from './moves';

connectSideActions(SideActions);

offerToJourneys({
  goTo,
  settings,
  signedInRoutes: Object.keys({ ...FrameConfig, ...Config }),
  signedOffRoutes: Object.keys(SignedOffConfig),
});

connectSession({
  getMemberCards: async () => (await import('@/features/member-card')).getMemberCards(),
  useServicesMenu,
  sendPushContact: async (contact) =>
    (await import('@/features/notifications')).useMarketingCloud().setPushData(contact),
  setTheme(cardModel) {
    const { setThemeFromWallet, resetTheme } = useThemeStore.getState();
    if (cardModel) setThemeFromWallet(cardModel);
    else resetTheme();
  },
});
