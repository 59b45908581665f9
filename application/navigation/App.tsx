import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';

import './composition';

import { showedNewView } from '@/core/feedback';
import { startMonitoring, trackViews } from '@/core/platform/monitoring';
import { askPermission } from '@/core/platform/permissions';
import { enableLogging, enablePush } from '@/core/platform/push';
import { RegisterEvent, SendError } from '@/core/reporting';
import { useAppFonts } from '@/design-system';

import { AppRoutes } from './AppRoutes';
import { linking } from './links';
import { navigationRef } from './place';
import { Providers } from './Providers';

const look = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: '#FFFFFF' } };

const focusedRoute = () => navigationRef.getCurrentRoute()?.name;
const focusedScreen = () => navigationRef.getCurrentRoute()?.key;

/**
 * Tells the outside services, such as analytics, that the app has started. Nothing waits for them, and if they fail,
 * the app goes on.
 */
function startServices(): void {
  startMonitoring().catch(SendError);
  if (Platform.OS === 'android') askPermission('notifications').catch(SendError);
  enableLogging();
  enablePush().catch(SendError);
}

export function App() {
  const hasFonts = useAppFonts();
  const lastRoute = useRef<string>(undefined);
  const lastScreen = useRef<string>(undefined);
  useEffect(startServices, []);

  const startViews = () => {
    lastRoute.current = focusedRoute();
    lastScreen.current = focusedScreen();
    if (navigationRef.current) trackViews(navigationRef.current).catch(SendError);
  };
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);
  // A stack that is opening is the current route for a moment, until its first screen is. So the view is logged a
  // little later.
  const logView = () => {
    clearTimeout(rest.current);
    rest.current = setTimeout(logRestingView, 50);
  };
  const logRestingView = () => {
    const name = focusedRoute();
    if (name && name !== lastRoute.current)
      void RegisterEvent('screen_view', { screen_name: name, screen_class: name });
    lastRoute.current = name;
  };

  if (!hasFonts) return null;
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      theme={look}
      documentTitle={{ enabled: false }}
      onReady={startViews}
      onStateChange={() => {
        // The state also changes when the same screen gets other parameters. That is no new view.
        if (focusedScreen() !== lastScreen.current) showedNewView();
        lastScreen.current = focusedScreen();
        logView();
      }}
    >
      <Providers>
        <AppRoutes />
      </Providers>
    </NavigationContainer>
  );
}
