import * as SplashScreen from 'expo-splash-screen';

// Called as the app's code loads: the phone would hide the picture with the first drawing.
void SplashScreen.preventAutoHideAsync().catch(() => undefined);

/** Uncovers the app; a second call changes nothing. */
export function hideSplash(): void {
  void SplashScreen.hideAsync().catch(() => undefined);
}
