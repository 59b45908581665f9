import type { PermissionResponse } from 'expo';
import { Platform } from 'react-native';
import { check, PERMISSIONS, request, type Permission } from 'react-native-permissions';

import type { PermissionKind, PermissionStatus } from './permissions.types';

export type { PermissionKind, PermissionStatus } from './permissions.types';

const { ANDROID, IOS } = PERMISSIONS;

type OwnKind = 'notifications' | 'calendar';

/** The phone's name for each permission. Undefined if the phone allows it without asking. */
const appPermissions: Record<Exclude<PermissionKind, OwnKind>, Permission | undefined> = Platform.OS === 'ios'
  ? {
      camera: IOS.CAMERA,
      // No permission is needed: files are written into the app's own folder, and the member saves them by the share
      // sheet.
      storage: undefined,
      location: IOS.LOCATION_WHEN_IN_USE,
      microfone: IOS.MICROPHONE,
    }
  : {
      camera: ANDROID.CAMERA,
      storage: Number(Platform.Version) >= 29 ? undefined : ANDROID.WRITE_EXTERNAL_STORAGE,
      location: ANDROID.ACCESS_FINE_LOCATION,
      microfone: ANDROID.RECORD_AUDIO,
    };

/** For these permissions the packages ask that use them. */
const own: Record<OwnKind, Record<'read' | 'ask', () => Promise<PermissionResponse>>> = {
  notifications: {
    read: async () => (await import('expo-notifications')).getPermissionsAsync(),
    ask: async () =>
      (await import('expo-notifications')).requestPermissionsAsync({
        ios: { allowAlert: true, allowSound: true, allowBadge: true },
      }),
  },
  calendar: {
    read: async () => (await import('expo-calendar')).getCalendarPermissions(),
    ask: async () => (await import('expo-calendar')).requestCalendarPermissions(),
  },
};

async function find(kind: PermissionKind, way: 'read' | 'ask'): Promise<PermissionStatus> {
  if (kind === 'notifications' || kind === 'calendar') {
    const { granted, canAskAgain } = await own[kind][way]();
    return granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';
  }
  const permission = appPermissions[kind];
  if (!permission) return 'granted';
  return way === 'read' ? check(permission) : request(permission);
}

export const readPermission = (kind: PermissionKind) => find(kind, 'read');

export const askPermission = (kind: PermissionKind) => find(kind, 'ask');
