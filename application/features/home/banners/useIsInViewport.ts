import { useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';

/** Whether at least `threshold` of a view was to be seen when it was last measured. */
export function useIsInViewport(threshold = 0.5) {
  const viewRef = useRef<View>(null);
  const [isInViewport, setIsInViewport] = useState(false);
  const { height: windowHeight } = useWindowDimensions();
  const navigation = useNavigation();

  const checkVisibility = useCallback(() => {
    if (!navigation.isFocused()) {
      setIsInViewport(false);
      return;
    }
    viewRef.current?.measureInWindow((_, y, __, height) => {
      const seen = Math.max(0, Math.min(windowHeight, y + height) - Math.max(0, y));
      setIsInViewport(height > 0 && seen / height >= threshold);
    });
  }, [navigation, threshold, windowHeight]);

  return { viewRef, isInViewport, checkVisibility };
}
