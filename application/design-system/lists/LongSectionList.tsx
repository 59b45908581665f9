import type { Ref } from 'react';
import { SectionList, type SectionListProps } from 'react-native';

import { Text } from '../foundation/Text';
import { useKeptRows } from './useKeptRows';
import { useShortList } from './useShortList';
import { wakeList } from './wakeList';

export type TitledSection<T> = { title: string; data: readonly T[] };
export type LongSectionListProps<T, Section extends TitledSection<T> = TitledSection<T>> = SectionListProps<
  T,
  Section
> & { ref?: Ref<SectionList<T, Section>> };

/** A long list with a heading above each of its parts. */
export function LongSectionList<T, Section extends TitledSection<T> = TitledSection<T>>({
  onLayout,
  ...props
}: LongSectionListProps<T, Section>) {
  return (
    <SectionList
      windowSize={5}
      initialNumToRender={15}
      maxToRenderPerBatch={12}
      keyboardShouldPersistTaps="handled"
      stickySectionHeadersEnabled={false}
      renderSectionHeader={({ section: { title } }) => (
        <Text role="heading" aria-level={2} size={16} weight={600} color="GRAY_DARK">
          {title}
        </Text>
      )}
      {...props}
      renderItem={useKeptRows(props.renderItem, props.extraData)}
      {...useShortList(props, props.sections.length > 0)}
      onLayout={(event) => {
        onLayout?.(event);
        wakeList(event);
      }}
    />
  );
}
