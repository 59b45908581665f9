import './texts';

import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { HeaderSignedInTheme } from '@/design-system';
import { BenefitsScreens } from '@/navigation/names';

import { BenefitsStartScreen } from './BenefitsStartScreen';

export const BenefitsScreenTitles = { Start: 'Benefícios' } as const;

const Stack = createNativeStackNavigator<{ Start: undefined }>();

/** The benefits tab. */
export function BenefitsNavigator() {
  return (
    <Stack.Navigator
      screenOptions={{
        header: ({ navigation }) => (
          <HeaderSignedInTheme
            navigation={navigation}
            back={{ title: BenefitsScreenTitles.Start }}
            shouldShowBackgroundLogo
          />
        ),
      }}
    >
      <Stack.Screen name={BenefitsScreens.START} component={BenefitsStartScreen} />
    </Stack.Navigator>
  );
}
