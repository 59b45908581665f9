import type { PermissionKind, PermissionStatus } from './permissions.types';

export type { PermissionKind, PermissionStatus } from './permissions.types';

const names: Record<PermissionKind, string | undefined> = {
  camera: 'camera',
  storage: undefined,
  location: 'geolocation',
  microfone: 'microphone',
};
const statuses: Record<PermissionState, PermissionStatus> = { granted: 'granted', denied: 'blocked', prompt: 'denied' };

export async function readPermission(kind: PermissionKind): Promise<PermissionStatus> {
  const name = names[kind];
  if (!name) return 'granted';
  return statuses[(await navigator.permissions.query({ name: name as PermissionName })).state];
}

/** A browser asks only when the device is used. */
export async function askPermission(kind: PermissionKind): Promise<PermissionStatus> {
  if (kind === 'location') {
    await new Promise<void>((done) =>
      navigator.geolocation.getCurrentPosition(
        () => done(),
        () => done(),
        { timeout: 20_000 },
      ),
    );
  } else if (names[kind]) {
    const stream = await navigator.mediaDevices
      .getUserMedia(kind === 'camera' ? { video: true } : { audio: true })
      .catch(() => undefined);
    stream?.getTracks().forEach((track) => track.stop());
  }
  return readPermission(kind);
}
