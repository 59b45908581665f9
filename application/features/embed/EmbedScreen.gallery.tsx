import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/design-system';

import { EmbedScreen, type EmbedParams } from './EmbedScreen';

// another address than the gallery's own, as a page of the operator is
const url = 'http://localhost:8091/?page=design-system/foundation/Text';

const pages: Record<string, EmbedParams> = {
  page: { url, title: 'Portal do beneficiário' },
  whole: {
    url,
    title: 'Ajuda',
    noMargin: true,
    hasClose: true,
  },
  // oxlint-disable-next-line no-script-url
  script: { url: 'javascript:alert(1)', title: 'Portal de Teleconsultas' },
};

const Stack = createNativeStackNavigator<ParamListBase>();

export default function Page() {
  const [shown, setShown] = useState('page');
  return (
    <View style={{ flex: 1 }}>
      <View style={{ flexDirection: 'row' }}>
        {Object.keys(pages).map((name) => (
          <Button key={name} onPress={() => setShown(name)}>
            {name}
          </Button>
        ))}
      </View>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Embed">{() => <EmbedScreen route={{ params: pages[shown] }} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  );
}
