import { useEffect } from 'react';
import { Platform } from 'react-native';

import { t } from '@/core/translations';

import { onceStanding } from './news';
import { say } from './say';

/** Reads out what shows up by itself. */
export function useSaid(text: string | undefined) {
  useEffect(() => (text ? onceStanding(text, (isNews) => isNews && say(text)) : undefined), [text]);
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
