import * as SplashScreen from 'expo-splash-screen';

// This has to run while the app's code is loaded. Otherwise the phone hides the picture as soon as something is drawn.
void SplashScreen.preventAutoHideAsync().catch(() => undefined);

/** Hides the picture of the start. Calling it again does nothing. */
export function hideSplash(): void {
  void SplashScreen.hideAsync().catch(() => undefined);
}
