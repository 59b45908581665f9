import { Platform } from 'react-native';
import { check, PERMISSIONS, request, type Permission } from 'react-native-permissions';

import type { PermissionKind, PermissionStatus } from './permissions.types';

export type { PermissionKind, PermissionStatus } from './permissions.types';

const { ANDROID, IOS } = PERMISSIONS;

/** Nothing stands for what the phone allows without asking. */
const appPermissions: Record<PermissionKind, Permission | undefined> =
  Platform.OS === 'ios'
    ? {
        camera: IOS.CAMERA,
        // Files go to the app's own folder and from there through the share sheet.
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

export async function readPermission(kind: PermissionKind): Promise<PermissionStatus> {
  const permission = appPermissions[kind];
  return permission ? check(permission) : 'granted';
}

export async function askPermission(kind: PermissionKind): Promise<PermissionStatus> {
  const permission = appPermissions[kind];
  return permission ? request(permission) : 'granted';
}
