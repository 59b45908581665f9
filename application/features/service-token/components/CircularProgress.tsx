import { Circle, Svg } from '@/core/platform/svg';
import { useTheme } from '@/design-system';

import { useTimePassed } from './useTimePassed';

interface CircularProgressProps {
  size?: number;
  strokeWidth?: number;
  /** Seconds; the ring is empty two seconds before their end. */
  duration?: number;
  colorProgressCircle?: string;
  colorBackgroundCircle?: string;
}

/** A ring that empties clockwise from the top. */
export function CircularProgress({
  size = 160,
  strokeWidth = 12,
  duration = 60,
  colorProgressCircle,
  colorBackgroundCircle,
}: CircularProgressProps) {
  const { colors } = useTheme();
  const whole = Math.max(0, duration - 2) * 1000;
  const elapsed = useTimePassed(whole / 100, whole);
  const share = whole > 0 ? Math.max(0, 1 - elapsed / whole) : 0;

  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' };
  return (
    <Svg width={size} height={size} aria-hidden>
      <Circle {...circle} stroke={colorBackgroundCircle ?? colors.GRAY_10} />
      {share > 0 && (
        <Circle
          {...circle}
          stroke={colorProgressCircle ?? colors.PRIMARY}
          strokeLinecap="round"
          strokeDasharray={length}
          strokeDashoffset={length * (1 + share)}
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      )}
    </Svg>
  );
}
