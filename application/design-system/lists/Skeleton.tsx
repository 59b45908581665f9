import { useEffect, useState } from 'react';
import { Animated, Easing, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '../theme';

const AnimationValues = { FROM: 0, TO: 1 };

export type SkeletonProps = {
  width?: DimensionValue;
  height?: DimensionValue;
  rounded?: boolean;
  /** of the corners, when rounded; 4 without it */
  radius?: number;
  /** keeps pulsing; otherwise it darkens once */
  infinite?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Holds the place of what is still loading. */
export function Skeleton({
  width = 150,
  height = 150,
  rounded = false,
  radius = 0,
  infinite = false,
  style,
}: SkeletonProps) {
  const { colors } = useTheme();
  const [pulse] = useState(() => new Animated.Value(AnimationValues.FROM));

  useEffect(() => {
    const pass = (toValue: number) =>
      Animated.timing(pulse, { toValue, duration: 700, easing: Easing.ease, useNativeDriver: false });
    const animation = infinite
      ? Animated.loop(Animated.sequence([pass(AnimationValues.TO), pass(AnimationValues.FROM)]))
      : pass(AnimationValues.TO);
    animation.start(({ finished }) => finished && pulse.setValue(AnimationValues.FROM));
    return () => {
      animation.stop();
      pulse.setValue(AnimationValues.FROM);
    };
  }, [pulse, infinite]);

  const backgroundColor = pulse.interpolate({
    inputRange: [AnimationValues.FROM, AnimationValues.TO],
    outputRange: [colors.GRAY_10, colors.GRAY_DISABLED],
  });
  return (
    <Animated.View
      aria-hidden
      style={[{ width, height, borderRadius: rounded ? radius || 4 : 0, backgroundColor }, style]}
    />
  );
}
