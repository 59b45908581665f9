import type { QueryKey } from '@tanstack/react-query';
import { useState } from 'react';

import { useDebouncedSearch, usePagedList, type Page } from '@/core/query';

/** A list of the back end for a `SelectButton`: asked for as it opens, searched there and loaded page by page. */
export function useSelectList<Option>(
  queryKey: QueryKey,
  loadPage: (search: string, page: number) => Promise<Page<Option>>,
  /** Whether it is asked for before it opens. */
  isEager = false,
) {
  const [isWanted, setIsWanted] = useState(isEager);
  const { debouncedSearch, setSearch, reset } = useDebouncedSearch(0);
  const { items, isLoading, isLoadingMore, isError, loadMore, retry } = usePagedList({
    queryKey: [...queryKey, debouncedSearch],
    enabled: isWanted,
    loadPage: async (page) => {
      const loaded = await loadPage(debouncedSearch, page);
      // Some refusals read like a search that found nothing. Without a search there is always something to choose from.
      if (page === 1 && debouncedSearch === '' && loaded.items.length === 0)
        throw new Error('An empty list to choose from');
      return loaded;
    },
  });
  return {
    listData: items,
    // While a failed list is tried again, the loading sign takes the place of the rows.
    loading: isLoading || (isError && isLoadingMore),
    requestError: isError,
    onSearch: (text: string) => (text === '' ? reset() : setSearch(text)),
    onOpen: () => {
      // Rows of the last search would change into others under the finger.
      reset();
      setIsWanted(true);
      if (isError && debouncedSearch === '') retry();
    },
    onPageForward: loadMore,
    onRetry: retry,
  };
}
