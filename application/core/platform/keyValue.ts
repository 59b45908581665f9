import AsyncStorage from '@react-native-async-storage/async-storage';

/** Small texts under fixed keys, kept over restarts; in the browser they lie in the page's local storage. */
export const keyValue: Pick<typeof AsyncStorage, 'getItem' | 'setItem' | 'removeItem' | 'multiRemove'> = AsyncStorage;
