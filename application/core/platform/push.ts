import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

import { t } from '@/core/translations';

import { askPermission } from './permissions';
import { logState } from './pushContact';

export { enableLogging, getContactKey, setAttribute, setContactKey } from './pushContact';

let isEnabled = false;

export const logSdkState = () => logState(isEnabled);

/** The address by which the push service reaches this phone. */
export async function getDeviceId(): Promise<string> {
  return String((await Notifications.getDevicePushTokenAsync()).data);
}

/**
 * Asks the member whether messages may be shown. iPhones show none before that, and ask only once. Android has asked
 * when the app was started.
 */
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
  // The name under which members find these messages in Android's settings. The app's configuration uses the same one
  // for incoming messages.
  if (Platform.OS === 'android') {
    const { HIGH } = Notifications.AndroidImportance;
    await Notifications.setNotificationChannelAsync('avisos', { name: t('PUSH.CHANNEL'), importance: HIGH });
  }
  await getDeviceId();
  isEnabled = true;
}

/** Takes the messages away that the phone still shows. */
export const dismissMessages = (): Promise<void> => Notifications.dismissAllNotificationsAsync();

export async function disablePush(): Promise<void> {
  await Notifications.unregisterForNotificationsAsync();
  isEnabled = false;
}
