import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { useKeptRows } from './useKeptRows';
import { useShortList } from './useShortList';
import { wakeList } from './wakeList';

export type LongListProps<T> = FlatListProps<T> & { ref?: Ref<FlatList<T>> };

/**
 * For lists of hundreds of rows. The plain list keeps ten windows of rows on each side of the visible one,
 * which makes typing in a search field above it slow. Give it a stable `renderItem`, or typing draws its rows anew.
 */
export function LongList<T>({ onLayout, ...props }: LongListProps<T>) {
  return (
    <FlatList
      windowSize={5}
      initialNumToRender={15}
      maxToRenderPerBatch={12}
      keyboardShouldPersistTaps="handled"
      {...props}
      renderItem={useKeptRows(props.renderItem, props.extraData)}
      {...useShortList(props, (props.data?.length ?? 0) > 0)}
      onLayout={(event) => {
        onLayout?.(event);
        wakeList(event);
      }}
    />
  );
}
