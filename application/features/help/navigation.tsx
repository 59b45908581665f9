import './texts';

import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { t } from '@/core/translations';
import { HeaderSignedIn } from '@/design-system';
import { HelpScreens } from '@/navigation/names';

import { HelpScreen } from './screens/Help/HelpScreen';

export { ChatOptionsScreen } from './screens/ChatOptions/ChatOptionsScreen';

const Stack = createNativeStackNavigator<{ Start: undefined }>();

/** All ways to reach the operator's people. */
export function HelpNavigator() {
  return (
    <Stack.Navigator
      screenOptions={{
        header: ({ navigation }) => <HeaderSignedIn navigation={navigation} back={{ title: t('HELP.HELP_TEXT') }} />,
      }}
    >
      <Stack.Screen name={HelpScreens.START} component={HelpScreen} />
    </Stack.Navigator>
  );
}
