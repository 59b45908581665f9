import { Animated, PanResponder } from 'react-native';

const ANIMATION_TIME = 600;
const DRAG_START = 10;

/**
 * Leads from page to page, by buttons or by swiping. The pages stand side by side, and it always stops at a whole page.
 */
export function createPager(pageCount: number) {
  /** How many pages the row is pushed to the left. */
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
    /** Goes some pages on or back. Does nothing while the pages are moving. */
    step: (by: number) => {
      if (isIdle) settle(settled + by);
    },
  };
}
