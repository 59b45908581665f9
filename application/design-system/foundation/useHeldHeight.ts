import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * How high a part of a screen was when it was last seen, `first` before that. What stands in its place while it loads anew
 * takes this height, so that nothing below it moves.
 */
export function useHeldHeight(first: number) {
  const [height, setHeight] = useState(first);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    // In a browser a covered screen has no height.
    if (nativeEvent.layout.height > 0) setHeight(nativeEvent.layout.height);
  };
  return { height, onLayout };
}
