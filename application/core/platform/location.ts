import * as Location from 'expo-location';
import { Linking } from 'react-native';

import { POSITION_AGE, POSITION_TIMEOUT, type LocationPermission, type Position } from './location.types';

export type { LocationPermission, Position } from './location.types';

const permissionOf = ({ granted, canAskAgain }: Location.LocationPermissionResponse): LocationPermission =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';

export async function readLocationPermission(): Promise<LocationPermission> {
  return permissionOf(await Location.getForegroundPermissionsAsync());
}

/**
 * Asks the member whether the app may know their position. The phone shows its question only if it can still be
 * answered.
 */
export async function askLocationPermission(): Promise<LocationPermission> {
  return permissionOf(await Location.requestForegroundPermissionsAsync());
}

export async function isLocationServiceOn(): Promise<boolean> {
  return Location.hasServicesEnabledAsync();
}

async function measurePosition(): Promise<Location.LocationObject> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The phone gave no position in time.')), POSITION_TIMEOUT);
  });
  const measured = Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High });
  return Promise.race([measured, tooLate]).finally(() => clearTimeout(timer));
}

export async function currentPosition(): Promise<Position> {
  const known = await Location.getLastKnownPositionAsync({ maxAge: POSITION_AGE });
  const { latitude, longitude } = (known ?? (await measurePosition())).coords;
  return { latitude, longitude };
}

/** Opens the page about the app in the phone's settings. */
export async function openAppSettings(): Promise<void> {
  await Linking.openSettings();
}
