import type { Update } from './overTheAir.types';

// Browsers always load the newest page. A journey may say that there is an update.

export const findUpdate = async (): Promise<Update | undefined> => globalThis.__updates?.overTheAir;

export async function downloadUpdate(onProgress: (part: number) => void): Promise<void> {
  await new Promise((done) => setTimeout(done, globalThis.__updates?.takes ?? 0));
  if (globalThis.__updates?.fails) throw new Error('The update could not be fetched.');
  onProgress(1);
}

export async function restartApp(): Promise<void> {
  globalThis.location.reload();
}
