import '../texts';

import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { ReimbursementScreens } from '@/navigation/names';

import { UnexpectedErrorModalReimbursementProvider } from '../kit/UnexpectedError';
import { flows } from './flows';
import { ServiceSelection } from './ServiceSelection';

const Stack = createNativeStackNavigator();

/** The menu, with the flow that it opened above it. */
export function ReimbursementNavigator() {
  return (
    <UnexpectedErrorModalReimbursementProvider>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'ios_from_right' }}>
        <Stack.Screen name={ReimbursementScreens.SERVICES_SELECTION} component={ServiceSelection} />
        {Object.entries(flows).map(([name, Flow]) => Flow && <Stack.Screen key={name} name={name} component={Flow} />)}
      </Stack.Navigator>
    </UnexpectedErrorModalReimbursementProvider>
  );
}
