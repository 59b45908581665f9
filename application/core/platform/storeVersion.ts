import { Platform } from 'react-native';

import { settings } from '@/core/settings';

/** Whether the phone's store has a newer version than the installed one. Fails if the store doesn't answer. */
export async function isNewerInStore(): Promise<boolean> {
  const isInStore = Platform.OS !== 'ios' || settings.APP_STORE_APP_ID !== '';
  if (__DEV__ || !isInStore) return false;
  const { checkForUpdate } = await import('expo-in-app-updates');
  return (await checkForUpdate()).updateAvailable;
}
