import { memo, type ReactNode } from 'react';
import {
  Animated,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewStyle,
} from 'react-native';

import { appWidth } from '../../foundation/appWidth';
import { BulletsPagination, type BulletsPaginationProps } from '../BulletsPagination';
import { usePager, type PagerOptions } from './usePager';

export interface PagerProps<Item> extends PagerOptions {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  keyExtractor?: (item: Item, index: number) => string;
  /** By default as wide as the screen allows; a strip of the next one shows. */
  itemWidth?: number;
  gap?: number;
  bulletTheme?: BulletsPaginationProps['bulletTheme'];
  /** All items as high as the highest one; otherwise each has its own height. */
  sameHeight?: boolean;
  /** Of the pages; as high as the highest item without it. */
  height?: number | Animated.AnimatedInterpolation<number>;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/** Cards side by side to swipe through, with dots below when there are several. Each fills the width of its page. */
export function Pager<Item>({
  data,
  renderItem,
  keyExtractor = (_, index) => String(index),
  itemWidth = appWidth - 2 * MARGIN,
  gap = 8,
  bulletTheme,
  sameHeight = false,
  height,
  onScroll,
  ...options
}: PagerProps<Item>) {
  const step = itemWidth + gap;
  const { index, scrollProps } = usePager(data.length, step, options);
  return (
    <View>
      <Animated.View style={height !== undefined && [styles.window, { height }]}>
        <ScrollView
          horizontal
          {...scrollProps}
          onScroll={(event) => {
            onScroll?.(event);
            scrollProps.onScroll(event);
          }}
          snapToInterval={step}
          disableIntervalMomentum
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          style={styles.pages}
          contentContainerStyle={[styles.row, { gap }, !sameHeight && styles.ownHeights]}
        >
          {data.map((item, position) => (
            <View key={keyExtractor(item, position)} style={[styles.page, { width: itemWidth }]}>
              <Page item={item} position={position} draw={renderItem} />
            </View>
          ))}
        </ScrollView>
      </Animated.View>
      {data.length > 1 && <BulletsPagination activeItem={index} totalItems={data.length} bulletTheme={bulletTheme} />}
    </View>
  );
}

interface PageProps<Item> {
  item: Item;
  position: number;
  draw: (item: Item, position: number) => ReactNode;
}

/** Stays as it is while the member swipes from one to the next. */
const Page = memo(function Page({ item, position, draw }: PageProps<unknown>) {
  return draw(item, position);
}) as <Item>(props: PageProps<Item>) => ReactNode;

const MARGIN = 16;

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  // Browsers know no interval to snap to, but the places to snap to.
  pages: { scrollSnapType: 'x mandatory', scrollPaddingLeft: MARGIN } as ViewStyle,
  page: { scrollSnapAlign: 'start' } as ViewStyle,
  row: { paddingHorizontal: MARGIN },
  ownHeights: { alignItems: 'flex-start' },
});
