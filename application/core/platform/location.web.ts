import { POSITION_AGE, POSITION_TIMEOUT, type LocationPermission, type Position } from './location.types';
import { record } from './recorded';

export type { LocationPermission, Position } from './location.types';

const permissions = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

export async function isLocationServiceOn(): Promise<boolean> {
  return 'geolocation' in navigator;
}

export async function readLocationPermission(): Promise<LocationPermission> {
  if (!(await isLocationServiceOn())) return 'unavailable';
  return permissions[(await navigator.permissions.query({ name: 'geolocation' })).state];
}

export async function currentPosition(): Promise<Position> {
  return new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      ({ message }) => reject(new Error(message)),
      { enableHighAccuracy: true, timeout: POSITION_TIMEOUT, maximumAge: POSITION_AGE },
    ),
  );
}

/** Browsers ask the member only when a page wants to know the position. */
export async function askLocationPermission(): Promise<LocationPermission> {
  if ((await readLocationPermission()) === 'denied') await currentPosition().catch(() => undefined);
  return readLocationPermission();
}

/** A page can't open the browser's settings. */
export async function openAppSettings(): Promise<void> {
  record('links', 'app-settings:');
}
