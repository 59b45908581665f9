import { useFonts } from 'expo-font';

/** True once texts and icons can be drawn: keep the splash screen until then. */
export function useAppFonts() {
  const [loaded, error] = useFonts({
    'SourceSansPro-Light': require('./SourceSansPro-Light.ttf'),
    'SourceSansPro-Regular': require('./SourceSansPro-Regular.ttf'),
    'SourceSansPro-SemiBold': require('./SourceSansPro-SemiBold.ttf'),
    'SourceSansPro-Bold': require('./SourceSansPro-Bold.ttf'),
    crvsuperapp: require('./crvsuperapp.ttf'),
  });
  // without its fonts the app is plain but usable
  return loaded || !!error;
}
