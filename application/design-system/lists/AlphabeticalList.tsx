import { memo, useCallback, useMemo } from 'react';

import { ConvertTitleCase } from '@/core/utils';

import { CardListItem } from '../display/CardListItem';
import { RowList, type OwnScroll } from './RowList';
import { alphabeticRows, groupingText } from './rows';
import { useSteady } from './useSteady';

export type AlphabeticalListProps<T> = OwnScroll & {
  dataList?: readonly T[] | null;
  /** the member that holds an entry's text; without it the entry is the text */
  comparisonKey?: string;
  onPressItem?: (entry: T) => void;
  /** what the row shows in place of the text that orders it */
  textFormat?: (entry: T) => string;
  showLearnMore?: (entry: T) => boolean;
  onPressLearnMore?: (entry: T) => void;
  smallCard?: boolean;
};

function Letters<T>({
  dataList,
  comparisonKey,
  onPressItem,
  textFormat,
  showLearnMore,
  onPressLearnMore,
  smallCard = true,
  ...list
}: AlphabeticalListProps<T>) {
  const rows = useMemo(() => alphabeticRows(dataList ?? [], comparisonKey), [dataList, comparisonKey]);
  const press = useSteady(onPressItem);
  const drawEntry = useCallback(
    (entry: T) => (
      <CardListItem
        text={ConvertTitleCase(textFormat?.(entry) ?? groupingText(entry, comparisonKey))}
        onPress={() => press(entry)}
        showLearnMore={showLearnMore?.(entry) ?? false}
        onPressLearnMore={onPressLearnMore && (() => onPressLearnMore(entry))}
        small={smallCard}
        textFullWidth
      />
    ),
    [comparisonKey, press, textFormat, showLearnMore, onPressLearnMore, smallCard],
  );
  return <RowList {...list} rows={rows} drawEntry={drawEntry} />;
}

/** Entries under their letters. */
export const AlphabeticalList = memo(Letters) as typeof Letters;
