import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

import { t } from '@/core/translations';

/** Once what is being said has ended. */
function announce(text: string) {
  if (Platform.OS !== 'web') AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/**
 * Reads out what shows up by itself. Browsers do so by `aria-live`; iOS knows no such thing, and Android overlooks what is
 * new on the screen.
 */
export function useAnnouncement(text: string | undefined) {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}

/** Tells how much a search has found, once the member stops typing. An empty list speaks for itself. */
export function useFoundCount(count: number, search: string) {
  useEffect(() => {
    if (!search || count === 0) return undefined;
    const found = `${count} ${t(count === 1 ? 'COMMON.FOUND_RESULT' : 'COMMON.FOUND_RESULTS')}`;
    const timer = setTimeout(() => announce(found), 1000);
    return () => clearTimeout(timer);
  }, [count, search]);
}
