import type { LayoutChangeEvent } from 'react-native';

/** Nothing to do on phones: a list under another screen keeps its size and place there. */
export const wakeList = (_event: LayoutChangeEvent) => undefined;
