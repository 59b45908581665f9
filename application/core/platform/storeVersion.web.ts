/** Browsers always load the newest version. A journey may say that there is a newer one. */
export async function isNewerInStore(): Promise<boolean> {
  return globalThis.__updates?.store ?? false;
}
