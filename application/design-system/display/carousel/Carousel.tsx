import { useState, type ReactNode } from 'react';
import { Animated, View } from 'react-native';

import { appWidth } from '../../foundation/appWidth';
import type { BulletsPaginationProps } from '../BulletsPagination';
import { Pager } from './Pager';

export interface CarouselProps<Item> {
  data: readonly Item[];
  renderComponent: (item: Item, index: number) => ReactNode;
  onSnapToItem?: (index: number) => void;
  /** From the beginning of one page to that of the next. */
  width?: number;
  /** Until every item has been measured. */
  initialAnimateHeight?: number;
  autoPlay?: boolean;
  loop?: boolean;
  /** Between several items and the dots. */
  additionalHeight?: number;
  /** As high as the highest item, whichever is shown. */
  largestHeight?: boolean;
  bulletTheme?: BulletsPaginationProps['bulletTheme'];
}

const GAP = 8;

/** Items to swipe through; the height goes along with the item shown. */
export function Carousel<Item>({
  data,
  renderComponent,
  onSnapToItem,
  width = appWidth - 24,
  initialAnimateHeight = 0,
  additionalHeight,
  largestHeight = false,
  ...others
}: CarouselProps<Item>) {
  const [offset] = useState(() => new Animated.Value(0));
  const [measured, setMeasured] = useState<Record<number, number>>({});
  const heights = data.flatMap((_, index) => measured[index] ?? []);

  const height = () => {
    const [first] = heights;
    if (first === undefined) return initialAnimateHeight;
    if (largestHeight) return Math.max(...heights);
    if (heights.length < data.length) return initialAnimateHeight;
    if (data.length === 1) return first;
    return offset.interpolate({
      inputRange: data.map((_, index) => index * width),
      outputRange: heights.map((one) => one + (additionalHeight || 16)),
      extrapolate: 'clamp',
    });
  };

  return (
    <Pager
      data={data}
      itemWidth={width - GAP}
      gap={GAP}
      height={height()}
      onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.x)}
      onIndexChange={onSnapToItem}
      renderItem={(item, index) => (
        <View
          onLayout={({ nativeEvent }) => {
            // In a browser a covered screen has no height.
            if (nativeEvent.layout.height === 0) return;
            const own = nativeEvent.layout.height + 2;
            setMeasured((all) => (all[index] === own ? all : { ...all, [index]: own }));
          }}
        >
          {renderComponent(item, index)}
        </View>
      )}
      {...others}
    />
  );
}
