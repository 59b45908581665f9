import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useAuth } from '@/core/session';
import { loadingStatesEnum } from '@/core/vocabulary';

const FIRST_PAUSE = 3000;

/**
 * While the member is at home, a side bar that did not come is asked for again, after ever longer pauses. Tells whether
 * that has been tried.
 */
export function useSideBarAgain(): boolean {
  const { sideBarState, getSideBar } = useAuth();
  const [tries, setTries] = useState(0);
  const askAgain = useCallback(() => {
    if (sideBarState !== loadingStatesEnum.ERROR) return undefined;
    const ask = () => {
      setTries(tries + 1);
      void getSideBar();
    };
    const timer = setTimeout(ask, FIRST_PAUSE * 2 ** tries);
    return () => clearTimeout(timer);
  }, [sideBarState, getSideBar, tries]);
  useFocusEffect(askAgain);
  return tries > 0;
}
