import { useEffect } from 'react';
import { Platform } from 'react-native';

import { t } from '@/core/translations';

import { onceStanding } from './news';
import { say } from './say';

/** Reads out on phones what shows up by itself. Browsers do so by the roles "alert" and "log". */
export function useAnnouncement(text: string | undefined) {
  useEffect(() => {
    if (!text || Platform.OS === 'web') return undefined;
    return onceStanding(text, (isNews) => isNews && say(text));
  }, [text]);
}

/** Tells how much a search has found, once the member stops typing. An empty list speaks for itself. */
export function useFoundCount(count: number, search: string) {
  useEffect(() => {
    if (!search || count === 0) return undefined;
    const found = `${count} ${t(count === 1 ? 'COMMON.FOUND_RESULT' : 'COMMON.FOUND_RESULTS')}`;
    const timer = setTimeout(() => say(found), 1000);
    return () => clearTimeout(timer);
  }, [count, search]);
}
