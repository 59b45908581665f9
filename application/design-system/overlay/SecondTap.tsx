import { useEffect, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { onNewView } from '@/core/feedback';
import { openOverlays } from '@/navigation/openOverlays';

/** Within so many milliseconds and so near, two taps are one of a shaking hand. */
const REACH = 96;
const TIME = 500;

let tap = { x: 0, y: 0, at: 0 };

/** Remembers where the member touches, and leaves the touch to whatever lies there. */
export function noteTap({ nativeEvent }: GestureResponderEvent) {
  tap = { x: nativeEvent.pageX, y: nativeEvent.pageY, at: Date.now() };
  return false;
}

/** Takes the second half of a double tap, which would press what the first half has only just brought. */
export function SecondTap() {
  const [place, setPlace] = useState<typeof tap>();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const hold = () => {
      if (Date.now() - tap.at > TIME) return;
      clearTimeout(timer);
      setPlace(tap);
      // Counted from here: a slow phone shows late what the first half has brought.
      timer = setTimeout(() => setPlace(undefined), TIME);
    };
    const stops = [onNewView(hold), openOverlays.subscribe(hold)];
    return () => {
      stops.forEach((stop) => stop());
      clearTimeout(timer);
    };
  }, []);
  if (!place) return null;
  return (
    <View
      testID="second-tap"
      aria-hidden
      collapsable={false}
      style={[styles.shield, { left: place.x - REACH / 2, top: place.y - REACH / 2 }]}
    />
  );
}

const styles = StyleSheet.create({
  shield: { position: 'absolute', width: REACH, height: REACH },
});
