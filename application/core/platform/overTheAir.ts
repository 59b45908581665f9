import * as Updates from 'expo-updates';

import type { Update } from './overTheAir.types';

/**
 * The newer code that waits at the update service, if there is any. Whoever published it decides whether it is
 * mandatory.
 */
export async function findUpdate(): Promise<Update | undefined> {
  if (!Updates.isEnabled) return undefined;
  const { isAvailable, manifest } = await Updates.checkForUpdateAsync();
  if (!isAvailable) return undefined;
  const extra = 'extra' in manifest ? manifest.extra?.expoClient?.extra : undefined;
  return { isMandatory: extra?.isMandatory === true };
}

/** Downloads the newer code. It runs from the next start of the app on. */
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
