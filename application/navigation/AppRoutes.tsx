import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useAuth } from '@/core/session';

import { Navigators } from './names';
import { SignedInNavigator } from './SignedInNavigator';
import { SignedOffNavigator } from './SignedOffNavigator';

const Stack = createNativeStackNavigator();

export function AppRoutes() {
  const { token } = useAuth();
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      {token === null ? (
        <Stack.Screen name={Navigators.SIGNED_OFF_NAVIGATOR} component={SignedOffNavigator} />
      ) : (
        <Stack.Screen name={Navigators.SIGNED_IN_NAVIGATOR} component={SignedInNavigator} />
      )}
    </Stack.Navigator>
  );
}
