import { useInfiniteQuery, type QueryKey } from '@tanstack/react-query';

export interface Page<Item> {
  items: Item[];
  /** How many there are on all pages. */
  total: number;
  /** Ends the list, whatever the total says. So does an empty page. */
  isLast?: boolean;
}

interface PagedListOptions<Item, More> {
  /** Names the list, the beneficiary and all that it is asked with. */
  queryKey: QueryKey;
  /** Gives a page, counted from 1, or fails. */
  loadPage: (page: number) => Promise<Page<Item> & More>;
  enabled?: boolean;
  retry?: number | false;
  staleTime?: number;
  gcTime?: number;
}

/** A list that comes page by page. What is there stays, whatever becomes of the rest. */
export function usePagedList<Item, More = object>({ queryKey, loadPage, ...options }: PagedListOptions<Item, More>) {
  const {
    data,
    isPending,
    isError,
    error,
    isFetching,
    refetch,
    hasNextPage,
    isFetchingNextPage,
    isFetchNextPageError,
    fetchNextPage,
  } = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => loadPage(pageParam),
    initialPageParam: 1,
    getNextPageParam: (last, pages) => {
      const loaded = pages.reduce((count, { items }) => count + items.length, 0);
      return last.items.length > 0 && !last.isLast && loaded < last.total ? pages.length + 1 : undefined;
    },
    select: ({ pages }) => {
      const items = pages.flatMap((page) => page.items);
      return {
        items,
        // Some answers have none.
        total: Math.max(pages[0]?.total ?? 0, items.length),
        // One was added or taken away between two pages: an item may stand on both, or on none.
        isTorn: pages.some(({ total }) => total !== pages[0]?.total),
        first: pages[0],
        pageCount: pages.length,
      };
    },
    ...options,
  });
  const items = data?.items ?? [];
  const isTryingAgain = isError && isFetching;
  const loadNext = async () => {
    let now = await fetchNextPage({ cancelRefetch: false });
    // The pages that are there were just being loaded anew: that only waited for them.
    const isStillMissing = now.data?.pageCount === data?.pageCount && now.hasNextPage && !now.isError;
    if (isStillMissing) now = await fetchNextPage({ cancelRefetch: false });
    if (now.data?.isTorn && !now.isError) await refetch({ cancelRefetch: false });
  };
  /** Asks for what failed: the next page, or the pages that are there. */
  const retry = () => void (isFetchNextPageError ? loadNext() : refetch());
  return {
    items,
    total: data?.total ?? 0,
    /** What the first page tells besides its items. */
    first: data?.first,
    isLoading: isPending || (isTryingAgain && items.length === 0),
    isError,
    error,
    isLoadingMore: isFetchingNextPage || isTryingAgain,
    hasMore: hasNextPage,
    /** For the end of the list: asks for each page once. After a failure it is another try. */
    loadMore: () => {
      if (isError) retry();
      else if (hasNextPage) void loadNext();
    },
    retry,
  };
}
