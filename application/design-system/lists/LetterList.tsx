import { useCallback, useMemo } from 'react';

import { ConvertTitleCase } from '@/core/utils';

import { CardListItem, type CardListItemProps } from '../display/CardListItem';
import { RowList, type OwnScroll, type RowListProps } from './RowList';
import { alphabeticRows, groupingText } from './rows';
import { useSteady } from './useSteady';

export type LetterListProps<T> = OwnScroll & {
  dataList?: readonly T[] | null;
  /** the member that holds an entry's text; without it the entry is the text */
  comparisonKey?: string;
  onPressItem?: (entry: T) => void;
  /** what the row shows in place of the text that orders it */
  textFormat?: (entry: T) => string;
};

type Props<T> = LetterListProps<T> &
  Omit<RowListProps<T>, 'rows' | 'drawEntry'> & {
    /** the rest of an entry's card; has to stay the same between drawings */
    cardOf: (entry: T) => Omit<CardListItemProps, 'text' | 'onPress'>;
  };

/** The entries under their letters. */
export function LetterList<T>({ dataList, comparisonKey, onPressItem, textFormat, cardOf, ...list }: Props<T>) {
  const rows = useMemo(() => alphabeticRows(dataList ?? [], comparisonKey), [dataList, comparisonKey]);
  const press = useSteady(onPressItem);
  const drawEntry = useCallback(
    (entry: T) => (
      <CardListItem
        text={ConvertTitleCase(textFormat?.(entry) ?? groupingText(entry, comparisonKey))}
        onPress={() => press(entry)}
        {...cardOf(entry)}
      />
    ),
    [comparisonKey, press, textFormat, cardOf],
  );
  return <RowList {...list} rows={rows} drawEntry={drawEntry} />;
}
