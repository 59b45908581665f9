import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';

import { ContentContainer, CustomHeader, Layout, Text } from '@/design-system';
import { navigationRef } from '@/navigation/place';
import { MedicalGuideScreens, Navigators } from '@/navigation/names';

import { SignedIn } from '../../../gallery/SignedIn';
import { FavoriteLocationsScreen, NewAddressScreen, type GuideLocation } from '.';

const Stack = createNativeStackNavigator<ParamListBase>();

/** The address screens as the medical guide has them: the choice goes into the guide's state and on to its next step. */
export default function AddressesGallery() {
  const [location, setLocationData] = useState<GuideLocation>();
  return (
    <SignedIn>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={MedicalGuideScreens.FAVORITE_LOCATIONS}>
            {() => <FavoriteLocationsScreen setLocationData={setLocationData} />}
          </Stack.Screen>
          <Stack.Screen name={MedicalGuideScreens.NEW_ADDRESS}>
            {({ route }) => <NewAddressScreen route={route} />}
          </Stack.Screen>
          <Stack.Screen name={MedicalGuideScreens.SELECT_SERVICE}>
            {({ navigation }) => (
              <Layout header={<CustomHeader title="Serviço" leftButtonAction={() => navigation.goBack()} />}>
                <ContentContainer>
                  <Text testID="guide-location">{JSON.stringify(location)}</Text>
                </ContentContainer>
              </Layout>
            )}
          </Stack.Screen>
          <Stack.Screen name={Navigators.MY_PROFILE_V2_NAVIGATOR}>
            {({ route }) => <Text testID="profile">{JSON.stringify(route.params)}</Text>}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </SignedIn>
  );
}
