import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useCallback, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';

import { hideSplash } from '@/core/platform/splash';
import { useAuth } from '@/core/session';
import { loadingStatesEnum } from '@/core/vocabulary';
import { useTheme } from '@/design-system';

import { MaintenanceScreen } from './maintenance/MaintenanceScreen';
import { useMaintenance } from './maintenance/useMaintenance';
import { dropCarried } from './carried';
import { useDeepLinking } from './deepLinking';
import { Navigators } from './names';
import { ScreenLoading } from './ScreenFrame';
import { SignedInNavigator } from './signedIn/SignedInNavigator';
import { SignedOffNavigator } from './SignedOffNavigator';
import { CodePushUpdate } from './updates/CodePushUpdate';
import { OutOfDateScreen } from './updates/OutOfDateScreen';
import { useCodePush } from './updates/useCodePush';
import { useUpdateApp } from './updates/useUpdateApp';
import { useElapsed } from './useElapsed';

const ended: string[] = [loadingStatesEnum.DONE, loadingStatesEnum.ERROR];
const Stack = createNativeStackNavigator();

/**
 * Whether it is known by now if a member is signed in. If nothing is known after nine seconds, nobody counts as signed
 * in.
 */
function useIsSessionKnown(): boolean {
  const { token, loading } = useAuth();
  const isOver = useElapsed(9000);
  const [wasKnown, setWasKnown] = useState(false);
  const isKnown = wasKnown || isOver || token !== null || ended.includes(loading);
  if (isKnown && !wasKnown) setWasKnown(true);
  return isKnown;
}

/**
 * Asks once whether the member needs a newer app: first the phone's store, then the service for updates without the
 * store.
 */
function useUpdateChecks(isMaintenance: boolean) {
  const { checkUpdateNeeded, loadingState } = useUpdateApp();
  const { checkUpdate, checkUpdateStatus } = useCodePush();
  const { onOpenDeepLinkingUrl } = useDeepLinking();
  const [isStoreUpdateNeeded, setIsStoreUpdateNeeded] = useState(false);
  const [isUpdateMandatory, setIsUpdateMandatory] = useState(false);
  const goOn = useCallback(() => setIsUpdateMandatory(false), []);

  useEffect(() => {
    if (isMaintenance) return;
    void (async () => {
      const isNeeded = await checkUpdateNeeded();
      setIsStoreUpdateNeeded(isNeeded);
      if (!isNeeded) setIsUpdateMandatory(await checkUpdate());
    })();
    // oxlint-disable-next-line react/exhaustive-deps -- once, whatever the maintenance says later
  }, []);

  useEffect(() => {
    if (ended.includes(loadingState) || ended.includes(checkUpdateStatus)) void onOpenDeepLinkingUrl();
  }, [loadingState, checkUpdateStatus, onOpenDeepLinkingUrl]);

  return { isStoreUpdateNeeded, isUpdateMandatory, goOn };
}

/** The root of all screens. It shows one route at a time; when that changes, the history of the former one is gone. */
export function AppRoutes() {
  const { colors } = useTheme();
  const { isGeneralMaintenance } = useMaintenance();
  const { isStoreUpdateNeeded, isUpdateMandatory, goOn } = useUpdateChecks(isGeneralMaintenance);
  const { token } = useAuth();
  const isSessionKnown = useIsSessionKnown();
  const isLate = useElapsed(1000);
  const isClosed = isGeneralMaintenance || isStoreUpdateNeeded || isUpdateMandatory;

  // What screens have handed to each other belonged to the member who was signed in.
  useEffect(() => {
    if (token === null) dropCarried();
  }, [token]);

  // Usually the first screen uncovers the app as soon as it is drawn. Here there may be no such screen.
  useEffect(() => {
    if (isClosed || isLate) hideSplash();
  }, [isClosed, isLate]);

  const route = () => {
    if (isGeneralMaintenance)
      return <Stack.Screen name={Navigators.MAINTENANCE_SCREEN} component={MaintenanceScreen} />;
    if (isStoreUpdateNeeded) return <Stack.Screen name={Navigators.OUT_OF_DATE_SCREEN} component={OutOfDateScreen} />;
    if (isUpdateMandatory) {
      return (
        <Stack.Screen name={Navigators.OUT_OF_DATE_SCREEN}>{() => <CodePushUpdate onNotNeeded={goOn} />}</Stack.Screen>
      );
    }
    if (token !== null) return <Stack.Screen name={Navigators.SIGNED_IN_NAVIGATOR} component={SignedInNavigator} />;
    return <Stack.Screen name={Navigators.SIGNED_OFF_NAVIGATOR} component={SignedOffNavigator} />;
  };

  return (
    <>
      <StatusBar barStyle="light-content" backgroundColor={colors.COMPANY_COLOR || colors.PRIMARY} />
      {isClosed || isSessionKnown ? (
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>{route()}</Stack.Navigator>
      ) : (
        isLate && <ScreenLoading />
      )}
    </>
  );
}
