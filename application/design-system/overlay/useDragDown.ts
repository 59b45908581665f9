import { useLayoutEffect, useState } from 'react';
import { PanResponder, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

interface Dragged {
  isEnabled: boolean;
  /** The finger has moved it down by so many points. */
  move: (by: number) => void;
  /** The finger let go where it would come to rest so far down. */
  drop: (at: number) => void;
}
type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Points. A finger that has moved further drags, and doesn't press. */
const MEANT = 10;
/**
 * Milliseconds for which a drawer goes on at the speed of the finger that lets it go. Where it would then be decides
 * whether it closes.
 */
const MOVES_ON = 200;
/**
 * Points. An iPhone shows more than the top when a list is pulled down. Further than this means to close the drawer.
 */
const PULLED = 60;

function createDrag() {
  let dragged: Dragged = { isEnabled: false, move: () => undefined, drop: () => undefined };
  let scrolled = 0;
  let isFromTop = false;
  const create = (mayMove: () => boolean) =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        dragged.isEnabled && mayMove() && dy > MEANT && dy > Math.abs(dx),
      onPanResponderMove: (_event, { dy }) => dragged.move(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy, vy }) => dragged.drop(dy + vy * MOVES_ON),
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: () => dragged.drop(0),
    }).panHandlers;

  return {
    /** For what doesn't scroll. */
    frame: create(() => true),
    /** Around what scrolls: it can be dragged from its top. */
    body: create(() => scrolled <= 0),
    /**
     * For the list itself. On phones it keeps the finger, so `body` hears nothing. If the member pulls it beyond its
     * top, or quickly, the drawer closes all the same.
     */
    scroll: {
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: ScrollEvent) => {
        scrolled = nativeEvent.contentOffset.y;
      },
      onScrollBeginDrag: ({ nativeEvent }: ScrollEvent) => {
        isFromTop = nativeEvent.contentOffset.y <= 0;
      },
      onScrollEndDrag: ({ nativeEvent: { contentOffset, velocity } }: ScrollEvent) => {
        const isPulled = contentOffset.y < -PULLED || Math.abs(velocity?.y ?? 0) > 0.5;
        if (dragged.isEnabled && isFromTop && contentOffset.y <= 0 && isPulled) dragged.drop(Infinity);
      },
    },
    follow: (next: Dragged) => {
      dragged = next;
    },
  };
}

/** Lets a finger drag something down. */
export function useDragDown(dragged: Dragged) {
  const [{ follow, ...handlers }] = useState(createDrag);
  useLayoutEffect(() => follow(dragged));
  return handlers;
}
