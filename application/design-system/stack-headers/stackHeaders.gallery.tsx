import { useEffect } from 'react';
import { View } from 'react-native';

import { useThemeStore } from '../theme';
import { HeaderSignedIn, HeaderSignedInTheme, HeaderSignedOff } from './stackHeaders';

const navigation = { goBack: () => undefined };
const route = { key: 'r', name: 'Route' };

export default function StackHeaders() {
  useEffect(() => {
    // The theme store is shared by the whole app, so leaving the page resets it; otherwise the
    // plan line would colour whatever is shown next.
    useThemeStore.getState().setThemeFromWallet('velmiria');
    return () => useThemeStore.getState().resetTheme();
  }, []);
  return (
    <View style={{ gap: 16 }}>
      <HeaderSignedOff navigation={navigation} route={route} options={{}} logoSmall={false} />
      <HeaderSignedOff
        navigation={navigation}
        route={route}
        options={{ title: 'Trocar plano e beneficiário' }}
        back={{}}
      />
      <HeaderSignedIn navigation={navigation} />
      <HeaderSignedIn navigation={navigation} back={{ title: 'Ajuda' }} />
      <HeaderSignedInTheme navigation={navigation} back={{ title: 'Serviços' }} shouldShowBackgroundLogo />
    </View>
  );
}
