import './texts';

import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { HeaderSignedIn, useThemeStore } from '@/design-system';
import { AwaitPeriodScreen, type AwaitPeriodParams } from '@/features/grace-periods';
import { StartScreens } from '@/navigation/names';

import type { HomeParams } from './arrival/useArrival';
import { HomeScreen } from './screens/Home/HomeScreen';

export const StartScreenTitles = {
  START: 'Início',
  SEARCH: 'Pesquisar',
  AWAIT_PERIOD: 'Períodos de carência',
  RATING: 'Rating',
} as const;

type Routes = { Start: HomeParams | undefined; AwaitPeriod: AwaitPeriodParams | undefined };
const Stack = createNativeStackNavigator<Routes>();

/** The home tab. */
export function StartNavigator() {
  const hasPlainHeader = useThemeStore(({ themeVariant }) => themeVariant === 'default');
  return (
    <Stack.Navigator screenOptions={{ header: (props) => <HeaderSignedIn {...props} /> }}>
      <Stack.Screen
        name={StartScreens.START}
        component={HomeScreen}
        // A plan line's picture reaches up behind the header, so the home draws both.
        options={{ title: StartScreenTitles.START, headerShown: hasPlainHeader }}
      />
      <Stack.Screen
        name={StartScreens.AWAIT_PERIOD}
        component={AwaitPeriodScreen}
        options={{ title: StartScreenTitles.AWAIT_PERIOD, headerShown: false }}
      />
    </Stack.Navigator>
  );
}
