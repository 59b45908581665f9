/** Whether the phone's store holds a newer version than the installed one. Fails when the store does not answer. */
export async function isNewerInStore(): Promise<boolean> {
  if (__DEV__) return false;
  const { checkForUpdate } = await import('expo-in-app-updates');
  return (await checkForUpdate()).updateAvailable;
}
