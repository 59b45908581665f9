import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

import { t } from '@/core/translations';

import { askPermission } from './permissions';
import { logState } from './pushContact';

export { enableLogging, getContactKey, setAttribute, setContactKey } from './pushContact';

let isEnabled = false;

export const logSdkState = () => logState(isEnabled);

/** The address under which the push service reaches this phone. */
export async function getDeviceId(): Promise<string> {
  return String((await Notifications.getDevicePushTokenAsync()).data);
}

/** iPhones show no message until the member has allowed it, and ask only once. Android was asked as the app started. */
export async function askToShowMessages(): Promise<void> {
  if (Platform.OS === 'ios') await askPermission('notifications');
}

export const isPushEnabled = async (): Promise<boolean> => isEnabled;

export async function enablePush(): Promise<void> {
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
  // What the member finds in Android's settings; the app configuration names it for the messages that come.
  if (Platform.OS === 'android') {
    const { HIGH } = Notifications.AndroidImportance;
    await Notifications.setNotificationChannelAsync('avisos', { name: t('PUSH.CHANNEL'), importance: HIGH });
  }
  await getDeviceId();
  isEnabled = true;
}

export async function disablePush(): Promise<void> {
  await Notifications.unregisterForNotificationsAsync();
  isEnabled = false;
}
