import type { PermissionKind, PermissionStatus } from './permissions.types';

export type { PermissionKind, PermissionStatus } from './permissions.types';

/** Browsers have no calendar, and the app can't show notices there. Journeys set here what the member has allowed. */
const standIns: Partial<Record<PermissionKind, PermissionStatus>> = { notifications: 'granted', calendar: 'denied' };
const entryOf = (kind: PermissionKind) => `@Browser:permission:${kind}`;

const names: Partial<Record<PermissionKind, string>> = {
  camera: 'camera',
  location: 'geolocation',
  microfone: 'microphone',
};
const statuses: Record<PermissionState, PermissionStatus> = { granted: 'granted', denied: 'blocked', prompt: 'denied' };

export async function readPermission(kind: PermissionKind): Promise<PermissionStatus> {
  const standIn = standIns[kind];
  if (standIn) return (localStorage.getItem(entryOf(kind)) as PermissionStatus | null) ?? standIn;
  const name = names[kind];
  if (!name) return 'granted';
  return statuses[(await navigator.permissions.query({ name: name as PermissionName })).state];
}

/** Browsers ask the member only when the device is used. */
export async function askPermission(kind: PermissionKind): Promise<PermissionStatus> {
  if (standIns[kind]) {
    if ((await readPermission(kind)) === 'denied') localStorage.setItem(entryOf(kind), 'granted');
  } else if (kind === 'location') {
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
