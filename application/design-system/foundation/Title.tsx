import { useEffect, useRef } from 'react';
import { Platform, type Text as PlatformText } from 'react-native';

import { openOverlays } from '../overlay/openOverlays';
import { useOverlayTitleId } from '../overlay/Overlay';
import { isReaderLost, leadReader } from './leadReader';
import { Text, wordsOf, type TextProps } from './Text';
import { useScreenInFront } from './useScreenInFront';

const appTitle = Platform.OS === 'web' ? document.title : '';

/**
 * The title of a screen, a dialog or a drawer. The screen reader is led to it as soon as it comes to the front, and
 * whenever it says something else. In browsers the page is called after its screen.
 */
export function Title(props: TextProps) {
  const view = useRef<PlatformText>(null);
  const overlayTitleId = useOverlayTitleId();
  const isOfScreen = overlayTitleId === undefined;
  const isInFront = useScreenInFront();
  const words = wordsOf(props.children);

  useEffect(() => {
    if (!words || !isInFront) return undefined;
    if (!isOfScreen) return leadReader(view.current);
    // What lies over the screen has the reader first, and may leave it nowhere.
    let isDue = openOverlays.any();
    const end = isDue ? undefined : leadReader(view.current);
    const stop = openOverlays.subscribe(() => {
      if (openOverlays.any() || !(isDue || isReaderLost())) return;
      isDue = false;
      leadReader(view.current);
    });
    return () => {
      stop();
      end?.();
    };
  }, [words, isInFront, isOfScreen]);

  useEffect(() => {
    if (Platform.OS !== 'web' || !words || !isInFront || !isOfScreen) return undefined;
    document.title = `${words} | ${appTitle}`;
    return () => {
      document.title = appTitle;
    };
  }, [words, isInFront, isOfScreen]);

  return (
    <Text
      ref={view}
      nativeID={overlayTitleId}
      role="heading"
      aria-level={isOfScreen ? 1 : undefined}
      // Android leads the reader to nothing else
      accessible={Platform.OS === 'android' ? true : undefined}
      {...props}
    />
  );
}
