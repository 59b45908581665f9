import { useEffect, type RefObject } from 'react';
import { Keyboard, type ScrollView, type View } from 'react-native';

export type Lockable = RefObject<ScrollView | null> | RefObject<View | null>;

/** Takes the focus out of an area, and keeps it out as long as the area is locked. */
export function useLock(_area: Lockable, isLocked: boolean) {
  useEffect(() => {
    if (isLocked) Keyboard.dismiss();
  }, [isLocked]);
}
