// What the lower rooms need of the higher ones is handed down here, once, as the app starts.
import './texts';

import { connectSession } from '@/core/session';
import { useThemeStore } from '@/design-system';

import { disabledModules, disabledModulesSignedOff } from './config';
import { closeRoutes } from './moves';
import type { CardOperations } from './signedIn/offlineCards';

connectSession({
  setTheme: (cardModel) => {
    const { setThemeFromWallet, resetTheme } = useThemeStore.getState();
    if (cardModel) setThemeFromWallet(cardModel);
    else resetTheme();
  },
});
closeRoutes([...disabledModules, ...disabledModulesSignedOff]);

/** The member card's part in the background download; there is none until the app has a member card. */
export const cardOperations: CardOperations | undefined = undefined;
