import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Circle, Svg } from '@/core/platform/svg';
import { Text, useTheme } from '@/design-system';

import { getProgressColor } from './progressColor';

export const CIRCLE_CONFIG = { SIZE: 40, STROKE_WIDTH: 4, BACKGROUND_OPACITY: 0.07 };
export const ANIMATION_CONFIG = { DURATION: 500 };

interface CircularProgressProps {
  /** From 0 to 100. */
  progress: number;
  size?: number;
  strokeWidth?: number;
  showPercentage?: boolean;
  /** Milliseconds to wait before the ring begins to fill. */
  delay?: number;
  /** Whether the drawer around the ring is open. Each time it opens, the ring fills again. */
  isOpen?: boolean;
}

/** The percentage that the ring shows at this moment, on its way to `progress`. */
function useFilling(progress: number, delay: number, isOpen: boolean): number {
  const [value] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(0);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    const listener = value.addListener((change) => setShown(change.value));
    return () => value.removeListener(listener);
  }, [value]);

  useEffect(() => {
    if (!isOpen) return undefined;
    value.setValue(0);
    const start = setTimeout(() => setIsReady(true), delay);
    return () => {
      clearTimeout(start);
      setIsReady(false);
    };
  }, [value, isOpen, delay]);

  useEffect(() => {
    if (!isReady) return undefined;
    const filling = Animated.timing(value, {
      toValue: progress,
      duration: ANIMATION_CONFIG.DURATION,
      easing: Easing.out(Easing.ease),
      useNativeDriver: false,
    });
    filling.start();
    return () => filling.stop();
  }, [value, progress, isReady]);

  return shown;
}

/** A ring that fills up to a percentage, with the number in its middle. */
export function CircularProgress({
  progress,
  size = CIRCLE_CONFIG.SIZE,
  strokeWidth = CIRCLE_CONFIG.STROKE_WIDTH,
  showPercentage = true,
  delay = 0,
  isOpen = true,
}: CircularProgressProps) {
  const { colors } = useTheme();
  const value = useFilling(progress, delay, isOpen);
  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const color = getProgressColor(value, {
    RED: colors.RED_MID,
    ORANGE: colors.ORANGE_40,
    GREEN_MID: colors.GREEN_400,
    GREEN: colors.GREEN_MID,
  });
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' };
  return (
    <View
      role="progressbar"
      aria-valuenow={progress}
      aria-valuemin={0}
      aria-valuemax={100}
      style={[styles.box, { width: size, height: size }]}
    >
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Circle {...circle} stroke="#000000" strokeOpacity={CIRCLE_CONFIG.BACKGROUND_OPACITY} />
        <Circle
          {...circle}
          stroke={color}
          strokeDasharray={length}
          strokeDashoffset={length - (length * value) / 100}
          strokeLinecap="round"
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      </Svg>
      {showPercentage && (
        <Text size={12} weight={600} color="GRAY_DARK" maxFontSizeMultiplier={1}>
          {Math.round(value)}%
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
