import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Reads out what shows up by itself, once what is being said has ended. Browsers do so by `aria-live`; iOS knows no
 * such thing, and Android overlooks what is new on the screen.
 */
export function useAnnouncement(text: string | undefined) {
  useEffect(() => {
    if (text && Platform.OS !== 'web') AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}
