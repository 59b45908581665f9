import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';

import { t } from '@/core/translations';

import { onceStanding } from './news';
import { say } from './say';
import { useScreenInFront } from './useScreenInFront';

/** Reads out what shows up by itself. Of a screen that lies beneath, the member hears it once they are back. */
export function useSaid(text: string | undefined) {
  const isInFront = useScreenInFront();
  const said = useRef<string>(undefined);
  useEffect(() => {
    if (!text) said.current = undefined;
    if (!text || !isInFront || said.current === text) return undefined;
    return onceStanding(text, (isNews) => {
      said.current = text;
      if (isNews) say(text);
    });
  }, [text, isInFront]);
}

/** The same for what has the role "alert" or "log", by which browsers read it out. */
export const useAnnouncement = (text: string | undefined) => useSaid(Platform.OS === 'web' ? undefined : text);

/** Tells how much a search has found, once the member stops typing. An empty list speaks for itself. */
export function useFoundCount(count: number, search: string) {
  useEffect(() => {
    if (!search || count === 0) return undefined;
    const found = `${count} ${t(count === 1 ? 'COMMON.FOUND_RESULT' : 'COMMON.FOUND_RESULTS')}`;
    const timer = setTimeout(() => say(found), 1000);
    return () => clearTimeout(timer);
  }, [count, search]);
}
