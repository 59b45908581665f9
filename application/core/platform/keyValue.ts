import AsyncStorage from '@react-native-async-storage/async-storage';

/** Keeps small texts under keys, also after the app has ended. In browsers they are in the page's local storage. */
export const keyValue: Pick<typeof AsyncStorage, 'getItem' | 'setItem' | 'removeItem' | 'multiRemove'> = AsyncStorage;
