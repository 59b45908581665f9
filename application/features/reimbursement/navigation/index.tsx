import '../texts';

import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { OneMember } from '@/design-system';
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
        <Stack.Group screenLayout={({ children }) => <OneMember>{children}</OneMember>}>
          {Object.entries(flows).map(
            ([name, Flow]) => Flow && <Stack.Screen key={name} name={name} component={Flow} />,
          )}
        </Stack.Group>
      </Stack.Navigator>
    </UnexpectedErrorModalReimbursementProvider>
  );
}
