import { NavigationContainer } from '@react-navigation/native';

import './texts';

import { AppRoutes } from './AppRoutes';
import { linking } from './links';
import { navigationRef } from './moves';
import { Providers } from './Providers';

export function App() {
  return (
    <NavigationContainer ref={navigationRef} linking={linking}>
      <Providers>
        <AppRoutes />
      </Providers>
    </NavigationContainer>
  );
}
