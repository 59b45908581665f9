import { replaceWith } from '@/navigation/moves';
import { Navigators, SignedOffScreens } from '@/navigation/names';

/** Leaves a flow, and everything that was typed before it, for a fresh login screen. */
export const goToLogin = () => replaceWith(Navigators.SIGNED_OFF_NAVIGATOR, SignedOffScreens.LOGIN);
