import { memo, useDeferredValue, useState } from 'react';
import { ScrollView } from 'react-native';

import { SpacerVertical } from '../foundation/Spacer';
import { AlphabeticalListWithPagination } from './AlphabeticalListWithPagination';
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

export type ListWithSearchWithPaginationProps<T extends ListOption> = ChoiceListProps<T> & {
  /** loads the next page; called when the member reaches the end */
  onPageForward?: () => unknown;
  emptyStateDescription?: string;
  /** whether the request failed, where the caller knows; without it an empty list counts as a failure */
  requestError?: boolean;
};

/** A list of choices that the caller searches and loads page by page. */
export function ListWithSearchWithPagination<T extends ListOption>({
  data,
  loading,
  searchPlaceholder,
  onSearch,
  onPageForward,
  onRetry,
  emptyStateDescription,
  requestError,
  ...list
}: ListWithSearchWithPaginationProps<T>) {
  const room = useListRoom();
  const [text, setText] = useState('');
  const search = (next: string) => {
    onSearch?.(next);
    setText(next);
  };
  const pageForward = useSteady(() => void onPageForward?.());
  const laterData = useDeferredValue(data);
  const laterText = useDeferredValue(text);

  const options = data?.[0] ? (laterData?.[0] ? laterData : data) : undefined;
  const content = () => {
    if (loading) return <PageLoading />;
    if (requestError ?? !(options || text)) {
      return (
        <ScrollView>
          <FeedbackRequestError onRetry={onRetry} />
        </ScrollView>
      );
    }
    if (!options) {
      return text ? (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={room}>
          <SearchEmptyState description={emptyStateDescription} buttonAction={() => search('')} />
        </ScrollView>
      ) : null;
    }
    return <Pages {...list} key={laterText} options={options} onPageForward={pageForward} />;
  };

  return (
    <ChoiceFrame>
      <SearchArea text={text} onChange={search} placeholder={searchPlaceholder} />
      {content()}
    </ChoiceFrame>
  );
}

type PagesProps<T extends ListOption> = Omit<PlainListProps<T>, keyof OwnScroll> & {
  isAlphabetic?: boolean;
  onPageForward: () => void;
};

function PagesOfOptions<T extends ListOption>({ options, isAlphabetic, onPageForward, ...list }: PagesProps<T>) {
  const room = useListRoom();
  return isAlphabetic ? (
    <AlphabeticalListWithPagination
      dataList={options}
      comparisonKey="text"
      onPressItem={list.onSelect}
      onPageForward={onPageForward}
      contentContainerStyle={room}
    />
  ) : (
    <PlainList
      {...list}
      options={options}
      contentContainerStyle={room}
      footer={<SpacerVertical size={64} />}
      showsVerticalScrollIndicator={false}
      onEndReached={onPageForward}
    />
  );
}

const Pages = memo(PagesOfOptions) as typeof PagesOfOptions;
