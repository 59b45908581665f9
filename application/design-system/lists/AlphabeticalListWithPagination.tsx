import { memo, useCallback, useMemo } from 'react';

import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';

import { CardListItem } from '../display/CardListItem';
import { SpacerVertical } from '../foundation/Spacer';
import { RowList, type OwnScroll } from './RowList';
import { alphabeticRows, groupingText } from './rows';
import { useSteady } from './useSteady';

export type AlphabeticalListWithPaginationProps<T> = OwnScroll & {
  dataList?: readonly T[] | null;
  comparisonKey?: string;
  onPressItem?: (entry: T) => void;
  textFormat?: (entry: T) => string;
  /** loads the next page; called when the member reaches the end */
  onPageForward?: () => unknown;
};

function Letters<T>({
  dataList,
  comparisonKey,
  onPressItem,
  textFormat,
  onPageForward,
  footer = <SpacerVertical size={64} />,
  ...list
}: AlphabeticalListWithPaginationProps<T>) {
  const rows = useMemo(() => alphabeticRows(dataList ?? [], comparisonKey), [dataList, comparisonKey]);
  const press = useSteady(onPressItem);
  const drawEntry = useCallback(
    (entry: T) => (
      <CardListItem
        text={ConvertTitleCase(textFormat?.(entry) ?? groupingText(entry, comparisonKey))}
        onPress={() => press(entry)}
        rightText={t('COMMON.SELECT')}
      />
    ),
    [comparisonKey, press, textFormat],
  );
  return (
    <RowList
      {...list}
      rows={rows}
      drawEntry={drawEntry}
      footer={footer}
      docked
      showsVerticalScrollIndicator={false}
      onEndReached={() => void onPageForward?.()}
    />
  );
}

/** Entries under their letters, loaded page by page. */
export const AlphabeticalListWithPagination = memo(Letters) as typeof Letters;
