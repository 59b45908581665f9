import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useEffect, useState } from 'react';
import { BackHandler } from 'react-native';

import { preparePlans } from '@/core/session';
import { prepareUpcoming } from '@/features/schedules';

import { Config, disabledModules, filteredModules, FrameConfig, type RouteConfig } from '../config';
import { prepareSideActions } from '../header-actions/SideActions';
import { goTo } from '../moves';
import { Navigators, Screens } from '../names';
import { Onboarding } from '../onboarding/Onboarding';
import { SignedInStates } from '../Providers';
import { ScreenFrame, ScreenLoading } from '../ScreenFrame';
import { HomeAhead } from '../tabs/HomeAhead';
import { TabNavigator } from '../tabs/TabNavigator';
import { useGates } from './useGates';
import { useOfflineCards } from './useOfflineCards';
import { useRefreshOnReturn } from './useRefreshOnReturn';

const Stack = createNativeStackNavigator();

const frame = filteredModules(FrameConfig, disabledModules);
const features = filteredModules(Config, disabledModules);

const screens = (config: RouteConfig, options?: NativeStackNavigationOptions, listeners?: typeof stay) =>
  Object.entries(config).map(([name, { component, getId }]) => (
    <Stack.Screen
      key={name}
      name={name}
      component={component}
      getId={getId}
      options={{ animation: 'ios_from_right', ...options }}
      listeners={listeners}
    />
  ));

/**
 * Without a network there is nothing to go back to from the card, because the screens beneath would only fail.
 * Android's back button leaves the app.
 */
const stay = {
  beforeRemove: (event: { preventDefault: () => void; data: { action: { type: string } } }) => {
    event.preventDefault();
    if (event.data.action.type === 'GO_BACK') BackHandler.exitApp();
  },
};

const only = (name: string): RouteConfig => (frame[name] ? { [name]: frame[name] } : {});

/**
 * Loads the code of the member card ahead of time. Without a network it is the only screen, and browsers could not
 * fetch its code then.
 */
function useCardAtHand(areTabsShown: boolean) {
  useEffect(() => {
    if (!areTabsShown) return undefined;
    const prepare = () => frame[Navigators.USER_CARD_NAVIGATOR]?.prepare?.().catch(() => undefined);
    const afterTheHome = setTimeout(() => void prepare(), 2000);
    return () => clearTimeout(afterTheHome);
  }, [areTabsShown]);
}

/** All screens that a signed-in member can open. It begins with the first one that they still have to pass. */
export function SignedInNavigator({ route }: { route: { params?: { hideWalletToast?: boolean } } }) {
  const gates = useGates();
  const [areTabsShown, setAreTabsShown] = useState(false);
  const showTabs = useCallback(() => setAreTabsShown(true), []);
  useOfflineCards({ isSilent: !areTabsShown || route.params?.hideWalletToast === true });
  useRefreshOnReturn();
  useCardAtHand(areTabsShown);
  // The home can then ask for its appointments at once, and its header is complete when it appears.
  useEffect(() => {
    prepareUpcoming();
    prepareSideActions();
  }, []);

  // Everything that is open, half-filled forms included, stays beneath the card that is shown without a network. It is
  // there again when the network is back.
  const [wasConnected, setWasConnected] = useState(false);
  if (gates?.isConnected && !wasConnected) setWasConnected(true);
  const isCut = wasConnected && gates?.isConnected === false;
  useEffect(() => {
    if (isCut) goTo(Navigators.USER_CARD_NAVIGATOR);
  }, [isCut]);

  const isNewHere = gates?.isConnected && !gates.isOnboardingDone && !gates.isFirstAccessDone;
  useEffect(() => {
    if (!isNewHere) return;
    preparePlans();
    void frame[Screens.CONTRACT_SELECTION_INITIAL]?.prepare?.().catch(() => undefined);
  }, [isNewHere]);

  if (!gates) return <ScreenLoading />;
  return (
    <SignedInStates>
      {gates.isConnected && !areTabsShown && <HomeAhead />}
      <Stack.Navigator screenLayout={ScreenFrame} screenOptions={{ headerShown: false }}>
        {wasConnected && (
          <>
            {!gates.isOnboardingDone && <Stack.Screen name={Screens.ONBOARDING} component={Onboarding} />}
            {!gates.isFirstAccessDone && screens(only(Screens.CONTRACT_SELECTION_INITIAL))}
            <Stack.Screen name={Navigators.TAB_NAVIGATOR}>{() => <TabNavigator onRender={showTabs} />}</Stack.Screen>
            {screens(features)}
          </>
        )}
        {!gates.isConnected && screens(only(Navigators.USER_CARD_NAVIGATOR), { gestureEnabled: false }, stay)}
      </Stack.Navigator>
    </SignedInStates>
  );
}
