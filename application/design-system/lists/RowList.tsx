import { memo, useCallback, useMemo, type ReactElement, type Ref } from 'react';
import { Platform, View, type FlatList, type FlatListProps } from 'react-native';

import { Text } from '../foundation/Text';
import { createStyles } from '../theme';
import { LongList } from './LongList';
import type { ListRow } from './rows';

/**
 * These lists scroll by themselves and keep only the rows near the window: put them straight into a screen that does
 * not scroll, and what stands above and below them into `header` and `footer`.
 */
export type OwnScroll = Pick<FlatListProps<unknown>, 'style' | 'contentContainerStyle' | 'onScroll'> & {
  header?: ReactElement | null;
  footer?: ReactElement | null;
  ref?: Ref<FlatList>;
};

export type RowListProps<T> = OwnScroll &
  Pick<FlatListProps<T>, 'onEndReached' | 'showsVerticalScrollIndicator'> & {
    rows: ListRow<T>[];
    /** has to stay the same between drawings, or every row is drawn again */
    drawEntry: (entry: T) => ReactElement;
    /** the letter stays at the top on iOS, out of the way while the member scrolls down */
    docked?: boolean;
  };

/** The one list under all lists of choices. */
export function RowList<T>({ rows, drawEntry, docked = false, header, footer, ref, ...list }: RowListProps<T>) {
  const renderItem = useCallback(
    ({ item }: { item: ListRow<T> }) => <Row row={item} drawEntry={drawEntry} />,
    [drawEntry],
  );
  const letters = useMemo(
    () =>
      docked && Platform.OS === 'ios' ? rows.flatMap((row, index) => ('letter' in row ? [index] : [])) : undefined,
    [docked, rows],
  );
  return (
    <LongList
      ref={ref as Ref<FlatList<ListRow<T>>>}
      data={rows}
      renderItem={renderItem}
      keyExtractor={keyOf}
      stickyHeaderIndices={letters}
      stickyHeaderHiddenOnScroll
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      {...(list as Partial<FlatListProps<ListRow<T>>>)}
    />
  );
}

const keyOf = ({ key }: { key: string }) => key;

function RowOrLetter<T>({ row, drawEntry }: { row: ListRow<T>; drawEntry: (entry: T) => ReactElement }) {
  const styles = useStyles();
  if ('letter' in row) {
    return (
      <Text role="heading" size={20} bold weight={600} lineHeight={32} style={styles.letter}>
        {row.letter}
      </Text>
    );
  }
  return <View style={!row.opens && styles.apart}>{drawEntry(row.entry)}</View>;
}

const Row = memo(RowOrLetter) as typeof RowOrLetter;

const useStyles = createStyles((colors) => ({
  letter: { paddingVertical: 8, ...(Platform.OS === 'ios' && { backgroundColor: colors.GRAY_20 }) },
  apart: { marginTop: 8 },
}));
