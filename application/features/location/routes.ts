import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/** The routes inside the location navigator. */
export const LocationScreens = {
  LOCATION_NAVIGATOR: 'SelectionLocationNavigator',
  LOCATION_INITIAL_NAVIGATOR: 'LocationInitialNavigator',
  LOCATION_CONFIRMATION_NAVIGATOR: 'LocationConfirmationNavigator',
} as const;

export type LocationRoutes = { [Name in (typeof LocationScreens)[keyof typeof LocationScreens]]: undefined };
export type LocationNavigation = NativeStackNavigationProp<LocationRoutes>;
