/*
 * Sets up the stack of screens behind the home tab: the home itself, the search and the waiting
 * periods. The first import is there for its side effect and binds no name. The home's screen is
 * imported directly, while the other two are loaded through later.
 */
import './texts';

import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { HeaderSignedIn, later, useThemeStore } from '@/design-system';
import type { AwaitPeriodParams } from '@/features/grace-periods';
import { StartScreens } from '@/navigation/names';

import type { HomeParams } from './arrival/useArrival';
import { HomeScreen } from './screens/Home/HomeScreen';

export const StartScreenTitles = {
  START: 'Início',
  SEARCH: 'Pesquisar',
  AWAIT_PERIOD: 'Períodos de carência',
  RATING: 'Rating',
} as const;

const AwaitPeriodScreen = later(() => import('@/features/grace-periods'), 'AwaitPeriodScreen');
const SearchScreen = later(() => import('./screens/Search/SearchScreen'), 'SearchScreen');

/**
 * Ties each screen's name to its parameters; a name given to a screen below has to be one of these
 * keys to compile.
 */
type Routes = { Search: undefined; Start: HomeParams | undefined; AwaitPeriod: AwaitPeriodParams | undefined };
const Stack = createNativeStackNavigator<Routes>();

/** The home tab. */
export function StartNavigator() {
  // HomeHeader makes the same distinction and draws its own header for the other variants. The two
  // tests must agree, or the home shows two headers or none.
  const hasPlainHeader = useThemeStore(({ themeVariant }) => themeVariant === 'default');
  return (
    <Stack.Navigator screenOptions={{ header: (props) => <HeaderSignedIn {...props} /> }}>
      <Stack.Screen
        name={StartScreens.START}
        component={HomeScreen}
        // A plan line's picture reaches up behind the header, so the home draws both.
        options={{ title: StartScreenTitles.START, headerShown: hasPlainHeader }}
      />
      <Stack.Group screenOptions={{ animation: 'ios_from_right' }}>
        <Stack.Screen
          name={StartScreens.SEARCH}
          component={SearchScreen}
          options={{ title: StartScreenTitles.SEARCH }}
        />
        <Stack.Screen
          name={StartScreens.AWAIT_PERIOD}
          component={AwaitPeriodScreen}
          options={{ title: StartScreenTitles.AWAIT_PERIOD, headerShown: false }}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
}
