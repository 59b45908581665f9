import { AccessibilityInfo, type HostInstance } from 'react-native';

/** So long a screen slides in, after which the phone itself puts the reader on whatever comes first. */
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

/** What had the reader is gone, and what had led there too. */
export const loseReader = (): void => listeners.forEach((tell) => tell());

/** Calls back when what had the reader is gone. */
export function onReaderLost(tell: () => void) {
  listeners.add(tell);
  return () => void listeners.delete(tell);
}
