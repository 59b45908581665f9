import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { OneMember } from '@/design-system';
import { MyProfileV2Screens } from '@/navigation/names';

import { AddressScreen } from '../address/AddressScreen';
import { BankDataScreen } from '../bank/BankDataScreen';
import { EmailScreen, PhoneScreen } from '../contacts/ContactScreens';
import { RegistrationDataListScreen } from '../data/RegistrationDataListScreen';

const Stack = createNativeStackNavigator();

/** The member's data, with the screen that changes one of them above the list. */
export function RegistrationDataNavigator() {
  return (
    <Stack.Navigator screenOptions={{ animation: 'ios_from_right', headerShown: false }}>
      <Stack.Screen name={MyProfileV2Screens.REGISTRATION_DATA_LIST} component={RegistrationDataListScreen} />
      <Stack.Group screenLayout={({ children }) => <OneMember>{children}</OneMember>}>
        <Stack.Screen name={MyProfileV2Screens.PHONE} component={PhoneScreen} />
        <Stack.Screen name={MyProfileV2Screens.EMAIL} component={EmailScreen} />
        <Stack.Screen name={MyProfileV2Screens.ADDRESS} component={AddressScreen} />
        <Stack.Screen name={MyProfileV2Screens.BANK_DATA} component={BankDataScreen} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
