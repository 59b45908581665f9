import { memo, useCallback } from 'react';

import { LetterList, type LetterListProps } from './LetterList';

export type AlphabeticalListProps<T> = LetterListProps<T> & {
  showLearnMore?: (entry: T) => boolean;
  onPressLearnMore?: (entry: T) => void;
  smallCard?: boolean;
};

function WholeList<T>({ showLearnMore, onPressLearnMore, smallCard = true, ...list }: AlphabeticalListProps<T>) {
  const cardOf = useCallback(
    (entry: T) => ({
      showLearnMore: showLearnMore?.(entry) ?? false,
      onPressLearnMore: onPressLearnMore && (() => onPressLearnMore(entry)),
      small: smallCard,
    }),
    [showLearnMore, onPressLearnMore, smallCard],
  );
  return <LetterList {...list} cardOf={cardOf} />;
}

/** A whole list under its letters. */
export const AlphabeticalList = memo(WholeList) as typeof WholeList;
