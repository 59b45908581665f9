import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

import { TypeLocationFlow } from '@/features/plans';
import { goBack } from '@/navigation/moves';

import { LocationContextProvider } from './LocationContext';
import { openRequest, requestLocation, type LocationRequestParams } from './request';
import { LocationScreens, type LocationRoutes } from './routes';
import { LocationConfirmationScreen } from './screens/LocationConfirmation/LocationConfirmationScreen';
import { LocationInitialScreen } from './screens/LocationInitial/LocationInitialScreen';
import { LocationSelectionScreen } from './screens/LocationSelection/LocationSelectionScreen';

const Stack = createNativeStackNavigator<LocationRoutes>();

interface Props {
  /** What `requestLocation` gave; without it the member chooses the region to begin with. */
  route: { params?: LocationRequestParams };
}

/** Asks the member for a place. Each stack that needs one has it under a route of its own; another request begins anew. */
export const LocationNavigator = ({ route }: Props) => <PlaceRequest key={route.params?.placeRequest} route={route} />;

function PlaceRequest({ route }: Props) {
  const [request] = useState(() =>
    openRequest(route.params ?? requestLocation({ typeLocationFlow: TypeLocationFlow.Initial })),
  );

  // After a reload of the page nobody is left who asked.
  useEffect(() => {
    if (!request) goBack();
  }, [request]);
  if (!request) return null;

  const isInitial = request.getInitialState().typeLocationFlow === TypeLocationFlow.Initial;
  return (
    <LocationContextProvider request={request}>
      <Stack.Navigator
        screenOptions={{ headerShown: false }}
        initialRouteName={isInitial ? LocationScreens.LOCATION_INITIAL_NAVIGATOR : LocationScreens.LOCATION_NAVIGATOR}
      >
        <Stack.Screen name={LocationScreens.LOCATION_NAVIGATOR} component={LocationSelectionScreen} />
        <Stack.Screen name={LocationScreens.LOCATION_INITIAL_NAVIGATOR} component={LocationInitialScreen} />
        <Stack.Screen name={LocationScreens.LOCATION_CONFIRMATION_NAVIGATOR} component={LocationConfirmationScreen} />
      </Stack.Navigator>
    </LocationContextProvider>
  );
}
