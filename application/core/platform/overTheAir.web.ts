import type { Update } from './overTheAir.types';

// A page is always fetched anew; a journey may say that an update waits.

export const findUpdate = async (): Promise<Update | undefined> => globalThis.__updates?.overTheAir;

export async function downloadUpdate(onProgress: (part: number) => void): Promise<void> {
  await new Promise((done) => setTimeout(done, globalThis.__updates?.takes ?? 0));
  if (globalThis.__updates?.fails) throw new Error('The update could not be fetched.');
  onProgress(1);
}

export async function restartApp(): Promise<void> {
  globalThis.location.reload();
}
