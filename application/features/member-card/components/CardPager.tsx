import { useState, type ReactElement } from 'react';
import { ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { appWidth, BulletsPagination } from '@/design-system';

import type { UserCardRecord } from '../types';

interface Props {
  cards: UserCardRecord[];
  index: number;
  onChange: (index: number) => void;
  renderCard: (card: UserCardRecord) => ReactElement;
}

const STEP = appWidth - 24;

/** One card, or several to swipe through. */
export function CardPager({ cards, index, onChange, renderCard }: Props) {
  const [start] = useState(index);
  if (cards.length < 2) return <View style={styles.single}>{cards.map(renderCard)}</View>;

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // the next card counts once most of it is in view
    const position = Math.max(0, Math.floor(nativeEvent.contentOffset.x / STEP + 0.4));
    if (position !== index && position < cards.length) onChange(position);
  };
  return (
    <View>
      <ScrollView
        horizontal
        contentOffset={{ x: start * STEP, y: 0 }}
        showsHorizontalScrollIndicator={false}
        snapToInterval={STEP}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={follow}
        contentContainerStyle={styles.row}
      >
        {cards.map((card, at) => (
          <View key={at} style={styles.page}>
            {renderCard(card)}
          </View>
        ))}
      </ScrollView>
      <BulletsPagination activeItem={index} totalItems={cards.length} bulletTheme="dark" />
    </View>
  );
}

const styles = StyleSheet.create({
  single: { alignItems: 'center' },
  row: { gap: 8, paddingHorizontal: 16, alignItems: 'flex-start' },
  page: { scrollSnapAlign: 'center' } as object,
});
