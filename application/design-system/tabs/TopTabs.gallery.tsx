/*
 * Shows the top tabs with two small pages, one tab with an icon and one without, and a button that
 * switches the tab buttons on and off.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '../foundation/Button';
import { Text } from '../foundation/Text';
import { createTopTabs } from '.';

/**
 * Made once outside the component: a navigator created during render would be a new component type
 * each time and lose its state.
 */
const Tabs = createTopTabs<{ Released: undefined; Awaiting: undefined }>();
const Released = () => <Text style={{ padding: 16 }}>Hemograma completo</Text>;
const Awaiting = () => <Text style={{ padding: 16 }}>Radiografia do tórax</Text>;

export default function Page() {
  // Held above the container, so toggling passes a new prop to the same navigator and the open tab
  // stays open.
  const [hidesTabs, setHidesTabs] = useState(false);
  return (
    <View style={{ flex: 1 }}>
      <NavigationContainer>
        <Tabs.Navigator hidesTabs={hidesTabs}>
          <Tabs.Screen name="Released" component={Released} options={{ title: 'Resultados liberados' }} />
          <Tabs.Screen
            name="Awaiting"
            component={Awaiting}
            options={{ title: 'Aguardando liberação', icon: 'history-clock' }}
          />
        </Tabs.Navigator>
      </NavigationContainer>
      <Button mode="outlined" onPress={() => setHidesTabs(!hidesTabs)} style={{ margin: 16 }}>
        hidesTabs
      </Button>
    </View>
  );
}
