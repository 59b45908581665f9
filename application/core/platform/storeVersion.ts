import { checkForUpdate } from 'expo-in-app-updates';

/** Whether the phone's store holds a newer version than the installed one. Fails when the store does not answer. */
export async function isNewerInStore(): Promise<boolean> {
  return !__DEV__ && (await checkForUpdate()).updateAvailable;
}
