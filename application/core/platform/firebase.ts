import { getApps } from '@react-native-firebase/app';

/** Only builds that were given the settings of a Firebase project have its services. */
export function hasFirebase() {
  try {
    return getApps().length > 0;
  } catch {
    return false;
  }
}
