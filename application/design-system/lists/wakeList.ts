import type { LayoutChangeEvent } from 'react-native';

/** Phones keep the size and the place of a list under another screen. */
export const wakeList = (_event: LayoutChangeEvent) => undefined;
