import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { HeaderSignedOff } from '@/design-system';

import { disabledModulesSignedOff, filteredModules, SignedOffConfig } from './config';
import { ScreenFrame } from './ScreenFrame';

const Stack = createNativeStackNavigator();

export function SignedOffNavigator() {
  const routes = Object.entries(filteredModules(SignedOffConfig, disabledModulesSignedOff));
  return (
    <Stack.Navigator
      screenLayout={ScreenFrame}
      screenOptions={{
        animation: 'ios_from_right',
        header: (props) => <HeaderSignedOff {...props} logoSmall={false} />,
      }}
    >
      {routes.map(([name, { component, showHeader = false }]) => (
        <Stack.Screen key={name} name={name} component={component} options={{ headerShown: showHeader }} />
      ))}
    </Stack.Navigator>
  );
}
