import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { t, Trans } from '@/core/translations';
import { withoutTags } from '@/core/utils';
import {
  appWidth,
  createStyles,
  Icon,
  Images,
  Picture,
  Text,
  useLargeLetters,
  usePager,
  useTheme,
} from '@/design-system';

import type { PendingAssessment } from './FiveStarsServiceHttp';
import { tag } from './tagging';

const GAP = 5;
const width = appWidth - 32;
const step = width + GAP;
/** A burst of presses moves one card. */
const WAIT = 500;

interface CarrousselProps {
  data: PendingAssessment[];
  hasSeveral: boolean;
  indexItem: number;
  setIndexItem: (index: number) => void;
}

/** The attendances to rate, one card at a time. */
export function Carroussel({ data, hasSeveral, indexItem, setIndexItem }: CarrousselProps) {
  const { goTo, scrollProps } = usePager(data.length, step, { onIndexChange: setIndexItem });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const move = (by: 1 | -1) => () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      tag(by === 1 ? 'CLICK_NEXT_CAROUSEL' : 'CLICK_PREV_CAROUSEL');
      goTo((indexItem + by + data.length) % data.length);
    }, WAIT);
  };

  const position = { currentAssements: indexItem + 1, totalAssements: data.length };
  return (
    <View style={styles.column}>
      {hasSeveral && (
        <View style={styles.head}>
          <Mover onPress={move(-1)} />
          <Text
            aria-live="polite"
            spoken={withoutTags(t('RATE_SERVICE.COMPONENTS.CARROUSSEL.HEADER.TEXT', position))}
            size={16}
            center
            color="GRAY_TEXT"
          >
            <Trans
              i18nKey="RATE_SERVICE.COMPONENTS.CARROUSSEL.HEADER.TEXT"
              values={position}
              components={{ 1: <Text bold />, 2: <Text bold /> }}
            />
          </Text>
          <Mover isNext onPress={move(1)} />
        </View>
      )}
      <ScrollView
        horizontal
        // The cards contain nothing that takes the focus, so without this a keyboard couldn't scroll them.
        tabIndex={0}
        {...scrollProps}
        snapToInterval={step}
        decelerationRate="fast"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={styles.pages}
        contentContainerStyle={styles.row}
      >
        {data.map((item, index) => (
          <Item key={Object.values(item.keys).join('-')} item={item} isShown={index === indexItem} />
        ))}
      </ScrollView>
    </View>
  );
}

function Mover({ isNext = false, onPress }: { isNext?: boolean; onPress: () => void }) {
  const { colors } = useTheme();
  const hasRoom = !useLargeLetters();
  const title = t(`RATE_SERVICE.COMPONENTS.CARROUSSEL.BUTTONS.${isNext ? 'NEXT' : 'PREVIOUS'}`);
  return (
    <Pressable
      role="button"
      aria-label={title}
      onPress={onPress}
      style={({ pressed }) => [styles.move, isNext && styles.next, pressed && styles.pressed]}
    >
      <Icon name={isNext ? 'arrow-right' : 'arrow-back'} size={24} color={colors.PRIMARY} />
      {hasRoom && (
        <Text size={16} bold color="PRIMARY">
          {title}
        </Text>
      )}
    </Pressable>
  );
}

function Item({ item, isShown }: { item: PendingAssessment; isShown: boolean }) {
  return (
    <View aria-hidden={!isShown} style={useStyles().card}>
      <Picture image={Images.generalReview} width={200} alt="" />
      <Text size={18} weight={600} center color="GRAY_TEXT">
        {item.values.info?.info?.[0]}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16, paddingVertical: 16 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
  move: { flexDirection: 'row', alignItems: 'center', gap: 4, minWidth: 44, minHeight: 44 },
  next: { flexDirection: 'row-reverse' },
  pressed: { opacity: 0.7 },
  // Browsers know no interval to snap to, but the places to snap to.
  pages: { flexGrow: 0, scrollSnapType: 'x mandatory', scrollPaddingLeft: 16 } as ViewStyle,
  row: { gap: GAP, paddingHorizontal: 16 },
});

const useStyles = createStyles((colors) => ({
  card: {
    width,
    alignItems: 'center',
    gap: 24,
    padding: 24,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
    scrollSnapAlign: 'start',
  } as ViewStyle,
}));
