import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Platform,
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useWaitSaid } from '../foundation/waits';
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
  useWaitSaid();
  const [pulse] = useState(() => new Animated.Value(AnimationValues.FROM));

  useEffect(() => {
    const pass = (toValue: number) =>
      Animated.timing(pulse, {
        toValue,
        duration: 700,
        easing: Easing.ease,
        useNativeDriver: Platform.OS !== 'web',
      });
    const animation = infinite
      ? Animated.loop(Animated.sequence([pass(AnimationValues.TO), pass(AnimationValues.FROM)]))
      : pass(AnimationValues.TO);
    animation.start(({ finished }) => finished && pulse.setValue(AnimationValues.FROM));
    return () => {
      animation.stop();
      pulse.setValue(AnimationValues.FROM);
    };
  }, [pulse, infinite]);

  const shape = { width, height, borderRadius: rounded ? radius || 4 : 0 };
  return (
    <View aria-hidden style={[styles.block, shape, { backgroundColor: colors.GRAY_10 }, style]}>
      {/* fading a darker layer in and out leaves the work to the phone's own drawing */}
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: colors.GRAY_DISABLED, opacity: pulse }]} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { overflow: 'hidden' } });
