/** A browser always has the newest version; a journey may say otherwise. */
export async function isNewerInStore(): Promise<boolean> {
  return globalThis.__updates?.store ?? false;
}
