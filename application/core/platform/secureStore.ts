import { setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY } from 'expo-secure-store';

export { deleteItemAsync as deleteSecret, getItemAsync as readSecret } from 'expo-secure-store';

/** Stores a secret. It stays on this phone: no backup takes it to another one. */
export async function keepSecret(key: string, text: string): Promise<void> {
  await setItemAsync(key, text, { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY });
}
