import { useEffect, useRef } from 'react';
import { Platform, type HostInstance, type Text as PlatformText } from 'react-native';

import { openOverlays } from '@/navigation/openOverlays';

import { useIsOverlayOpen, useOverlayTitleId } from '../overlay/Overlay';
import { leadReader, onReaderLost } from './leadReader';
import { Text, wordsOf, type TextProps } from './Text';
import { useScreenInFront } from './useScreenInFront';
import { backBy, lastPressed } from './wayBack';

const appTitle = Platform.OS === 'web' ? document.title : '';
/** Whose words the browser's page is called by. */
let pageTitle: object | undefined;

/**
 * The title of a screen, a dialog or a drawer, or of a step below that of its flow. The screen reader is led to it as
 * soon as it comes to the front, and whenever it says something else; whoever comes back is where they went on from. In
 * browsers the page is called after its screen.
 */
export function Title(props: TextProps) {
  const view = useRef<PlatformText>(null);
  const overlayTitleId = useOverlayTitleId();
  const isOfScreen = overlayTitleId === undefined;
  const isOpen = useIsOverlayOpen();
  const isInFront = useScreenInFront() && isOpen;
  const words = wordsOf(props.children);

  const wayOn = useRef<readonly HostInstance[]>([]);
  useEffect(() => (isInFront ? () => void (wayOn.current = lastPressed()) : undefined), [isInFront]);
  // What was closed begins anew.
  useEffect(() => {
    if (!isOpen) wayOn.current = [];
  }, [isOpen]);

  useEffect(() => {
    if (!words || !isInFront) return undefined;
    // What lies over a screen has the reader first.
    const isCovered = () => isOfScreen && openOverlays.any();
    let isDue = true;
    let isLost = false;
    let end: ReturnType<typeof leadReader>;
    const lead = () => {
      if (!isDue || isCovered()) return;
      isDue = false;
      end = leadReader(backBy(wayOn.current) ?? view.current, isLost);
      wayOn.current = [];
    };
    lead();
    const stops = [
      openOverlays.subscribe(lead),
      // An overlay gives the focus back to what opened it, unless that has gone meanwhile.
      onReaderLost(() => {
        isDue = true;
        isLost = true;
        lead();
      }),
    ];
    return () => {
      stops.forEach((stop) => stop());
      end?.();
    };
  }, [words, isInFront, isOfScreen]);

  useEffect(() => {
    if (Platform.OS !== 'web' || !words || !isInFront || !isOfScreen) return undefined;
    document.title = `${words} | ${appTitle}`;
    pageTitle = view;
    return () => {
      // the next screen may be there before this one has gone
      if (pageTitle === view) document.title = appTitle;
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
