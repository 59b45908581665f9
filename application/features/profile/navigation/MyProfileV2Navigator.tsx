import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { MyProfileV2Screens } from '@/navigation/names';

import { SettingsScreen } from '../permissions/SettingsScreen';
import { LoginAndPrivacyScreen } from '../login/LoginAndPrivacyScreen';
import { RegistrationDataNavigator } from './RegistrationDataNavigator';

const Stack = createNativeStackNavigator();

/** The member's own data and settings. */
export function MyProfileV2Navigator() {
  return (
    <Stack.Navigator screenOptions={{ animation: 'ios_from_right', headerShown: false }}>
      <Stack.Screen name={MyProfileV2Screens.REGISTRATION_DATA} component={RegistrationDataNavigator} />
      <Stack.Screen name={MyProfileV2Screens.LOGIN_AND_PRIVACY} component={LoginAndPrivacyScreen} />
      <Stack.Screen name={MyProfileV2Screens.SETTINGS} component={SettingsScreen} />
    </Stack.Navigator>
  );
}
