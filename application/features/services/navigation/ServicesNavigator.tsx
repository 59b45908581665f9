import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { HeaderSignedInTheme } from '@/design-system';
import { CompanyBlocked } from '@/features/booking-gates';
import { ServicesScreens } from '@/navigation/names';

import { ServiceScreen, type ServicesParams } from '../screens/Services/ServiceScreen';

type Routes = { Start: ServicesParams | undefined; OperationalCostBlocked: undefined };
const Stack = createNativeStackNavigator<Routes>();

/** The services tab. */
export function ServicesNavigator() {
  return (
    <Stack.Navigator screenOptions={{ animation: 'ios_from_right' }}>
      <Stack.Screen
        name={ServicesScreens.START}
        component={ServiceScreen}
        options={{
          header: ({ navigation }) => (
            <HeaderSignedInTheme navigation={navigation} back={{ title: 'Serviços' }} shouldShowBackgroundLogo />
          ),
        }}
      />
      <Stack.Screen
        name={ServicesScreens.OPERATIONAL_COST_BLOCKED}
        component={CompanyBlocked}
        options={{ headerShown: false }}
      />
    </Stack.Navigator>
  );
}
