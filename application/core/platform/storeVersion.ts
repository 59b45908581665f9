import { Platform } from 'react-native';

import { settings } from '@/core/settings';

/** Whether the phone's store holds a newer version than the installed one. Fails when the store does not answer. */
export async function isNewerInStore(): Promise<boolean> {
  const isInStore = Platform.OS !== 'ios' || settings.APP_STORE_APP_ID !== '';
  if (__DEV__ || !isInStore) return false;
  const { checkForUpdate } = await import('expo-in-app-updates');
  return (await checkForUpdate()).updateAvailable;
}
