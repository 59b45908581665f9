import { memo, useDeferredValue, useMemo, useState, type ReactElement } from 'react';
import { ScrollView } from 'react-native';

import { normalizeString, searchFor } from '@/core/utils';

import { useFoundCount } from '../foundation/useAnnouncement';
import { AlphabeticalList } from './AlphabeticalList';
import {
  ChoiceFrame,
  PlainList,
  SearchArea,
  useListRoom,
  type ChoiceListProps,
  type ListOption,
  type PlainListProps,
} from './ChoiceList';
import { FeedbackRequestError } from './FeedbackRequestError';
import { PageLoading } from './Loaded';
import type { OwnScroll } from './RowList';
import { SearchEmptyState } from './SearchEmptyState';
import { useSteady } from './useSteady';

export type ListWithSearchProps<T extends ListOption> = ChoiceListProps<T> & {
  noSearch?: boolean;
  error?: unknown;
  /** what a search without result shows */
  EmptyStateComponent?: ReactElement | null;
  /** the list filters by itself, as it also does when nobody listens to `onSearch` */
  internalSearch?: boolean;
  searchBarContainerStyle?: { backgroundColor?: string };
  rightText?: boolean;
};

/** A whole list of choices with a search field. */
export function ListWithSearch<T extends ListOption>({
  data,
  loading,
  error = false,
  noSearch = false,
  internalSearch = false,
  searchBarContainerStyle,
  searchPlaceholder,
  onSearch,
  onRetry,
  ...list
}: ListWithSearchProps<T>) {
  const [text, setText] = useState('');
  const search = (next: string) => {
    onSearch?.(next);
    setText(next);
  };

  const clear = useSteady(() => search(''));

  // The field answers each key at once; the rows follow as soon as there is time.
  const laterData = useDeferredValue(data) ?? data;
  const laterText = useDeferredValue(text);

  if (!data && !loading && error) {
    return (
      <ChoiceFrame>
        <FeedbackRequestError onRetry={onRetry} />
      </ChoiceFrame>
    );
  }
  return (
    <ChoiceFrame>
      {noSearch ? null : (
        <SearchArea
          text={text}
          onChange={search}
          placeholder={searchPlaceholder}
          color={searchBarContainerStyle?.backgroundColor}
        />
      )}
      {loading ? (
        <PageLoading />
      ) : data && laterData ? (
        <Found {...list} options={laterData} text={laterText} filters={internalSearch || !onSearch} onClear={clear} />
      ) : (
        <ScrollView>
          <FeedbackRequestError onRetry={onRetry} />
        </ScrollView>
      )}
    </ChoiceFrame>
  );
}

type FoundProps<T extends ListOption> = Omit<PlainListProps<T>, keyof OwnScroll> &
  Pick<ListWithSearchProps<T>, 'isAlphabetic' | 'EmptyStateComponent'> & {
    text: string;
    filters: boolean;
    onClear: () => void;
  };

function FoundOptions<T extends ListOption>({
  options,
  text,
  filters,
  onClear,
  isAlphabetic = false,
  EmptyStateComponent,
  ...list
}: FoundProps<T>) {
  const room = useListRoom();
  const texts = useMemo(() => options.map((option) => normalizeString(option.text)), [options]);
  const found = useMemo(() => {
    if (!filters || text === '') return options;
    const fits = searchFor(text);
    return options.filter((_option, index) => fits(texts[index] ?? ''));
  }, [options, texts, text, filters]);
  useFoundCount(found.length, text);

  if (!found.length) {
    return (
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={room}>
        {EmptyStateComponent ?? <SearchEmptyState buttonAction={onClear} />}
      </ScrollView>
    );
  }
  // a new search begins at the top, with a list that draws one screen of rows
  return isAlphabetic ? (
    <AlphabeticalList
      key={text}
      dataList={found}
      comparisonKey="text"
      onPressItem={list.onSelect}
      contentContainerStyle={room}
    />
  ) : (
    <PlainList key={text} {...list} options={found} contentContainerStyle={room} />
  );
}

const Found = memo(FoundOptions) as typeof FoundOptions;
