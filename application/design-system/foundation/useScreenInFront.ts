import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Whether the member sees the screen that this is written in. What stands above all screens is always seen. */
export function useScreenInFront() {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (tell: () => void) => {
      const ends = [navigation?.addListener('focus', tell), navigation?.addListener('blur', tell)];
      return () => ends.forEach((end) => end?.());
    },
    [navigation],
  );
  const isInFront = () => navigation?.isFocused() ?? true;
  return useSyncExternalStore(subscribe, isInFront, isInFront);
}
