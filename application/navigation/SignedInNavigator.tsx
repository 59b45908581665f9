import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { Config, disabledModules, filteredModules } from './config';
import { ScreenFrame } from './ScreenFrame';

const Stack = createNativeStackNavigator();

export function SignedInNavigator() {
  const routes = Object.entries(filteredModules(Config, disabledModules));
  if (routes.length === 0) return null;
  return (
    <Stack.Navigator screenLayout={ScreenFrame} screenOptions={{ headerShown: false }}>
      {routes.map(([name, { component }]) => (
        <Stack.Screen key={name} name={name} component={component} options={{ animation: 'ios_from_right' }} />
      ))}
    </Stack.Navigator>
  );
}
