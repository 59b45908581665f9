import { AccessibilityInfo, type HostInstance } from 'react-native';

/**
 * Milliseconds in which a screen slides in. After that, phones lead the reader to whatever comes first, so the app has
 * to do it later.
 */
const SLIDE = 500;

let timer: ReturnType<typeof setTimeout>;

/** Leads the screen reader to a text, or to a view that is `accessible`; the last one that asks has it. */
export function leadReader(view: HostInstance | null, _isLost?: boolean) {
  clearTimeout(timer);
  if (!view) return undefined;
  const own = setTimeout(() => {
    // What has gone meanwhile is an error on Android.
    if (view.isConnected !== false) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  }, SLIDE);
  timer = own;
  return () => clearTimeout(own);
}

/** Phones find the beginning of a part by themselves. */
export const beginningOf = (view: HostInstance) => view;

const listeners = new Set<() => void>();

/** Call this when the element with the reader is gone, and everything that had led to it too. */
export const loseReader = (): void => listeners.forEach((tell) => tell());

/** Calls back after `loseReader`. The screen's title then takes the reader. */
export function onReaderLost(tell: () => void) {
  listeners.add(tell);
  return () => void listeners.delete(tell);
}
