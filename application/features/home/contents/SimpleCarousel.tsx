/*
 * Shows a list as a horizontal row of equally wide cards that can be swiped, stepped through with
 * arrows or reached by dots. The pager holds the current index and supplies the scroll view's
 * props; arrows and dots both move through its goTo. The width of a card plus the gap is the step
 * on which pager, snapping and layout have to agree. Turning pages by itself is tied to the
 * screen's focus.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { t } from '@/core/translations';
import { appWidth, createStyles, IconButton, usePager } from '@/design-system';

import { Dots } from './Dots';

interface SimpleCarouselProps<Item> {
  /** What the arrows lead through, for screen readers. */
  title: string;
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  /**
   * Has to give a different key for each position, even where items lack an id or repeat; the
   * index is passed for that.
   */
  keyExtractor: (item: Item, index: number) => string;
}

const PADDING = 16;
const GAP = 8;

/** Cards side by side with arrows and dots; they move on by themselves while the screen is shown. */
export function SimpleCarousel<Item>({ title, data, renderItem, keyExtractor }: SimpleCarouselProps<Item>) {
  const themed = useStyles();
  const { width } = useWindowDimensions();
  // Leaves 56 beyond the side paddings so that the next card peeks in. On a window 390 wide, if
  // appWidth is no smaller, a card is 390 - 32 - 56 = 302 and the step 310, so the pages rest at
  // 0, 310 and 620. At 320 the sum gives 232, and the lower bound of 240 takes over.
  const itemWidth = Math.max(240, Math.min(width, appWidth) - 2 * PADDING - 56);
  // The step must equal the one in snapToOffsets and the gap in the row's style, or the index
  // drifts away from the card in view.
  const { index, goTo, scrollProps } = usePager(data.length, itemWidth + GAP, { autoPlay: useIsFocused(), loop: true });
  return (
    <View>
      <View>
        <ScrollView
          horizontal
          {...scrollProps}
          snapToOffsets={data.map((_, position) => position * (itemWidth + GAP))}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          style={styles.pages}
          contentContainerStyle={styles.row}
        >
          {data.map((item, position) => (
            <View key={keyExtractor(item, position)} style={[styles.page, { width: itemWidth }]}>
              {renderItem(item)}
            </View>
          ))}
        </ScrollView>
        {index > 0 && (
          <View style={[styles.arrow, styles.previous]}>
            <IconButton
              borderless
              icon="arrow-left-filled"
              size={22}
              color="white"
              label={`${t('START.PREVIOUS')}, ${title}`}
              onPress={() => goTo(index - 1)}
              style={themed.arrow}
            />
          </View>
        )}
        {index < data.length - 1 && (
          <View style={[styles.arrow, styles.next]}>
            <IconButton
              borderless
              icon="arrow-right-filled"
              size={22}
              color="white"
              label={`${t('START.NEXT')}, ${title}`}
              onPress={() => goTo(index + 1)}
              style={themed.arrow}
            />
          </View>
        )}
      </View>
      <Dots count={data.length} index={index} onDotPress={goTo} />
    </View>
  );
}

const useStyles = createStyles(() => ({
  arrow: { width: 40, height: 40, borderRadius: 20, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
}));

const styles = StyleSheet.create({
  // Browsers know no offsets to snap to, but the places to snap to.
  pages: { scrollSnapType: 'x mandatory', scrollPaddingLeft: PADDING } as ViewStyle,
  page: { scrollSnapAlign: 'start' } as ViewStyle,
  row: { paddingHorizontal: PADDING, gap: GAP },
  arrow: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  previous: { left: 8 },
  next: { right: 8 },
});
