// A small app in the shape of the real one, so that the shell is tried out without any feature.
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Text } from 'react-native';

import type { RouteConfig } from '../config';
import { MyProfileV2Screens, Navigators, Screens, SignedOffScreens, StartScreens } from '../names';

const real = jest.requireActual<typeof import('../config')>('../config');

const page = (title: string) => {
  const Page = ({ route }: { route?: { params?: object } }) => (
    <Text role="heading">{[title, route?.params && JSON.stringify(route.params)].filter(Boolean).join(' ')}</Text>
  );
  return Page;
};

function stackOf(...names: string[]) {
  const Stack = createNativeStackNavigator();
  return () => (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {names.map((name) => (
        <Stack.Screen key={name} name={name} component={page(name)} />
      ))}
    </Stack.Navigator>
  );
}

const built = {
  [Navigators.START_NAVIGATOR]: stackOf(StartScreens.START, StartScreens.AWAIT_PERIOD),
  [Navigators.SERVICES_NAVIGATOR]: stackOf('Start'),
  [Navigators.USER_CARD_NAVIGATOR]: page('Carteirinha'),
  [Navigators.BENEFITS_NAVIGATOR]: page('Benefícios'),
  [Screens.CONTRACT_SELECTION_INITIAL]: page('Escolha'),
  [Navigators.HELP_NAVIGATOR]: stackOf('Start', 'Faq'),
  [Navigators.MY_PROFILE_V2_NAVIGATOR]: stackOf(MyProfileV2Screens.REGISTRATION_DATA, MyProfileV2Screens.SETTINGS),
  [Navigators.MY_HOSPITALIZATION]: stackOf('HOME', 'MEDICAL_VISITS'),
  [Screens.REPORT_BUG]: page('Relatar'),
  [Screens.EMBED]: page('Página'),
};

const fill = (config: RouteConfig, screens: Record<string, RouteConfig[string]['component']>) =>
  Object.fromEntries(
    Object.entries(config).map(([name, entry]) => [
      name,
      { ...entry, component: screens[name] ?? entry.component, prepare: undefined },
    ]),
  );

export const config = {
  ...real,
  Config: fill(real.Config, built),
  FrameConfig: fill(real.FrameConfig, built),
  SignedOffConfig: fill(real.SignedOffConfig, { [SignedOffScreens.LOGIN]: page('Entrar') }),
};
