import { memo } from 'react';

import { t } from '@/core/translations';

import { SpacerVertical } from '../foundation/Spacer';
import { LetterList, type LetterListProps } from './LetterList';

export type AlphabeticalListWithPaginationProps<T> = LetterListProps<T> & {
  /** loads the next page; called when the member reaches the end */
  onPageForward?: () => unknown;
};

const selectable = () => ({ rightText: t('COMMON.SELECT') });

function PagedList<T>({
  onPageForward,
  footer = <SpacerVertical size={64} />,
  ...list
}: AlphabeticalListWithPaginationProps<T>) {
  return (
    <LetterList
      {...list}
      cardOf={selectable}
      footer={footer}
      docked
      showsVerticalScrollIndicator={false}
      onEndReached={() => void onPageForward?.()}
    />
  );
}

/** A list under its letters that is loaded page by page. */
export const AlphabeticalListWithPagination = memo(PagedList) as typeof PagedList;
