import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useNetworkStatus } from '@/core/platform/network';
import { UserCardOfflineContextProvider } from '@/core/session';
import { t } from '@/core/translations';
import { HeaderSignedInTheme } from '@/design-system';
import { PlanBeneficiary, type PlanBeneficiaryParams } from '@/features/plans';
import { UserCardScreens } from '@/navigation/names';

import { UserCardScreen } from '../screens/UserCard/UserCardScreen';

type Routes = { StartUserCard: undefined; PlanBeneficiaryUserCard: PlanBeneficiaryParams | undefined };
const Stack = createNativeStackNavigator<Routes>();

/** The member card: a tab with network, and all there is without. */
export function UserCardNavigator() {
  const isConnected = useNetworkStatus() === true;
  return (
    <UserCardOfflineContextProvider>
      <Stack.Navigator
        screenOptions={{
          header: ({ navigation }) => (
            <HeaderSignedInTheme
              navigation={navigation}
              back={isConnected ? { title: t('USER_CARD.USER_CARD') } : undefined}
              showSideActions={!isConnected}
              shouldShowBackgroundLogo
            />
          ),
        }}
      >
        <Stack.Screen name={UserCardScreens.START} component={UserCardScreen} />
        <Stack.Screen
          name={UserCardScreens.CONTRACT_SELECTION}
          component={PlanBeneficiary}
          options={{ headerShown: false, animation: 'slide_from_bottom' }}
        />
      </Stack.Navigator>
    </UserCardOfflineContextProvider>
  );
}
