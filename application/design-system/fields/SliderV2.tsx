import { useEffect, useState } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type GestureResponderEvent,
  type ViewStyle,
} from 'react-native';

import { t } from '@/core/translations';

import { Text } from '../foundation/Text';
import { useTheme } from '../theme';
import './texts';

const idle = '#ccc';
const reach = 8;
/** Neighbouring labels would run into each other at more than this. */
const largest = 1.5;

export type SliderV2Props = {
  /** the point chosen when it is first drawn */
  value: number;
  points: readonly number[];
  onChange: (value: number) => void;
};

/** A line with a few points, in kilometres. */
export function SliderV2({ value, points, onChange }: SliderV2Props) {
  const { colors } = useTheme();
  const { fontScale } = useWindowDimensions();
  const [width, setWidth] = useState(0);
  const [selected, setSelected] = useState(() => points.indexOf(value));
  const [activeWidth] = useState(() => new Animated.Value(0));
  const step = width / (points.length - 1);

  const measure = (measured: number) => {
    if (!width) activeWidth.setValue(Math.max(0, selected) * (measured / (points.length - 1)));
    setWidth(measured);
  };
  useEffect(() => {
    if (step) Animated.timing(activeWidth, { toValue: Math.max(0, selected) * step, useNativeDriver: false }).start();
  }, [activeWidth, selected, step]);
  const choose = (index: number) => {
    setSelected(index);
    onChange(points[index]!);
  };
  const pressLine = ({ nativeEvent }: GestureResponderEvent) => {
    const x = Platform.OS === 'web' ? (nativeEvent as unknown as MouseEvent).offsetX : nativeEvent.locationX;
    choose(Math.min(points.length - 1, Math.max(0, Math.round(x / step))));
  };
  const place = (index: number): ViewStyle => {
    if (index === 0) return { left: -reach, alignItems: 'flex-start' };
    if (index === points.length - 1) return { right: -reach, alignItems: 'flex-end' };
    return { left: (index - 0.5) * step + 6, width: step, alignItems: 'center' };
  };

  return (
    <View
      role="radiogroup"
      aria-label={t('FIELDS.DISTANCE')}
      onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}
      style={[styles.slider, { height: 34 + 16 * Math.min(fontScale, largest) }]}
    >
      <Pressable
        aria-hidden
        tabIndex={-1}
        accessible={false}
        testID="slider-line"
        onPress={pressLine}
        style={({ pressed }) => [styles.track, pressed && styles.pressed]}
      >
        <View style={[styles.line, styles.whole]} />
        <Animated.View style={[styles.line, { width: activeWidth, backgroundColor: colors.PRIMARY }]} />
      </Pressable>
      {points.map((point, index) => {
        const active = index <= selected;
        return (
          <Pressable
            key={point}
            role="radio"
            aria-checked={index === selected}
            onPress={() => choose(index)}
            style={({ pressed }) => [styles.point, place(index), pressed && styles.pressed]}
          >
            <View
              style={[
                styles.dot,
                active
                  ? { backgroundColor: colors.PRIMARY, borderColor: 'transparent' }
                  : { backgroundColor: colors.WHITE, borderColor: idle },
              ]}
            />
            <Text size={12} color="GRAY_PLACEHOLDER" bold={active} maxFontSizeMultiplier={largest}>
              {`${point}km`}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { width: '100%' },
  track: { position: 'absolute', top: 0, left: 0, right: 0, height: 44 },
  line: { position: 'absolute', top: 20, left: 0, height: 1, borderRadius: 2, pointerEvents: 'none' },
  whole: { width: '100%', backgroundColor: idle },
  // reaches beyond its drawing, so that a finger finds it
  point: { position: 'absolute', top: 0, minWidth: 44, minHeight: 50, paddingTop: 8, paddingHorizontal: reach },
  dot: { width: 16, height: 16, marginTop: 5, marginBottom: 5, borderWidth: 1, borderRadius: 8 },
  pressed: { opacity: 0.88 },
});
