import { useLayoutEffect, useState } from 'react';
import { PanResponder } from 'react-native';

type OnSwipe = (by: 1 | -1) => void;

/** From here on a finger means to turn the page, not to scroll or to press. */
const MEANT = 20;
const ENOUGH = 60;

function createSwipe() {
  const heard: { onSwipe?: OnSwipe } = {};
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > MEANT && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderRelease: (_event, { dx }) => {
      if (Math.abs(dx) > ENOUGH) heard.onSwipe?.(dx < 0 ? 1 : -1);
    },
  });
  const listen = (onSwipe: OnSwipe) => {
    heard.onSwipe = onSwipe;
  };
  return { panHandlers, listen };
}

/** Tells a swipe to the next (1) or the former (-1); what scrolls sideways inside keeps its own. */
export function useSidewaysSwipe(onSwipe: OnSwipe) {
  const [{ panHandlers, listen }] = useState(createSwipe);
  useLayoutEffect(() => listen(onSwipe));
  return panHandlers;
}
