import * as Updates from 'expo-updates';

import type { Update } from './overTheAir.types';

/** The newer code that waits at the update service, if any. It is mandatory when it was published so. */
export async function findUpdate(): Promise<Update | undefined> {
  if (!Updates.isEnabled) return undefined;
  const { isAvailable, manifest } = await Updates.checkForUpdateAsync();
  if (!isAvailable) return undefined;
  const extra = 'extra' in manifest ? manifest.extra?.expoClient?.extra : undefined;
  return { isMandatory: extra?.isMandatory === true };
}

/** Fetches the newer code; the next start of the app runs it. */
export async function downloadUpdate(onProgress: (part: number) => void): Promise<void> {
  const subscription = Updates.addUpdatesStateChangeListener(({ context }) => onProgress(context.downloadProgress));
  try {
    await Updates.fetchUpdateAsync();
  } finally {
    subscription.remove();
  }
}

export async function restartApp(): Promise<void> {
  await Updates.reloadAsync();
}
