import type { LayoutChangeEvent } from 'react-native';

/** A browser gives a list under another screen no size, and takes it for scrolled to its top: on the way back its rows were missing. */
export function wakeList({ nativeEvent }: LayoutChangeEvent): void {
  const { layout, target } = nativeEvent as LayoutChangeEvent['nativeEvent'] & { target: HTMLElement };
  if (layout.height > 0) target.dispatchEvent(new Event('scroll'));
}
