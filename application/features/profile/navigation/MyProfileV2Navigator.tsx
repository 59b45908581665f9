import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { MyProfileV2Screens } from '@/navigation/names';

import { LoginAndPrivacyScreen } from '../screens/LoginAndPrivacy/LoginAndPrivacyScreen';

const Stack = createNativeStackNavigator();

/** The member's own data and settings. */
export function MyProfileV2Navigator() {
  return (
    <Stack.Navigator screenOptions={{ animation: 'ios_from_right', headerShown: false }}>
      <Stack.Screen name={MyProfileV2Screens.LOGIN_AND_PRIVACY} component={LoginAndPrivacyScreen} />
    </Stack.Navigator>
  );
}
