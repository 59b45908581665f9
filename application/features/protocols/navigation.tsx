import './texts';

import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { ConsultingProtocolsScreens } from '@/navigation/names';

import { ConsultingProtocolsScreen } from './ConsultingProtocolsScreen';

const Stack = createNativeStackNavigator<{ List: undefined }>();

export function ConsultingProtocolsNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={ConsultingProtocolsScreens.LIST} component={ConsultingProtocolsScreen} />
    </Stack.Navigator>
  );
}
