import { createContext } from 'react';

/**
 * What stands above the view around a screen. React Native knows a screen's place in that view alone, and would have the
 * open keyboard cover the end of a list in a tab. A header in the same column as the screen counts by itself.
 */
export const RoomAbove = createContext(0);
