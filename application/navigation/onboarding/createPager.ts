import { Animated, PanResponder } from 'react-native';

const ANIMATION_TIME = 600;
const DRAG_START = 10;

/** Moves between pages that stand side by side, by steps or by the finger, and always comes to rest on one. */
export function createPager(pageCount: number) {
  /** How far the pages are pushed to the left, in pages. */
  const position = new Animated.Value(0);
  let settled = 0;
  let width = 1;
  let isIdle = true;

  const clamp = (page: number) => Math.min(Math.max(page, 0), pageCount - 1);
  const settle = (page: number) => {
    settled = clamp(page);
    isIdle = false;
    Animated.timing(position, { toValue: settled, duration: ANIMATION_TIME, useNativeDriver: false }).start(() => {
      isIdle = true;
    });
  };

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > DRAG_START && Math.abs(dx) > Math.abs(dy),
    onPanResponderGrant: () => {
      position.stopAnimation();
      isIdle = false;
    },
    onPanResponderMove: (_, { dx }) => position.setValue(clamp(settled - dx / width)),
    onPanResponderRelease: (_, { dx, vx }) => {
      const isSwipe = Math.abs(vx) > 0.3 || Math.abs(dx) > width / 2;
      settle(isSwipe ? settled - Math.sign(dx) : settled);
    },
    onPanResponderTerminate: () => settle(settled),
  });

  return {
    position,
    panHandlers,
    setWidth: (points: number) => {
      width = points;
    },
    /** Does nothing while the pages move. */
    step: (by: number) => {
      if (isIdle) settle(settled + by);
    },
  };
}
