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

/** A list that comes page by page. */
export function usePagedList<Item, More = object>({ queryKey, loadPage, ...options }: PagedListOptions<Item, More>) {
  const { data, isPending, isError, error, isFetchingNextPage, hasNextPage, isFetching, fetchNextPage, refetch } =
    useInfiniteQuery({
      queryKey,
      queryFn: ({ pageParam }) => loadPage(pageParam),
      initialPageParam: 1,
      getNextPageParam: (last, pages) => {
        const loaded = pages.reduce((count, { items }) => count + items.length, 0);
        return last.items.length > 0 && !last.isLast && loaded < last.total ? pages.length + 1 : undefined;
      },
      select: ({ pages }) => ({
        items: pages.flatMap(({ items }) => items),
        total: pages[0]?.total ?? 0,
        first: pages[0],
      }),
      ...options,
    });
  return {
    items: data?.items ?? [],
    total: data?.total ?? 0,
    /** What the first page tells besides its items. */
    first: data?.first,
    isLoading: isPending || (isError && isFetching && !isFetchingNextPage),
    isError,
    error,
    isLoadingMore: isFetchingNextPage,
    hasMore: hasNextPage,
    /** For the end of the list: asks for each page once. */
    loadMore: () => {
      if (hasNextPage) void fetchNextPage({ cancelRefetch: false });
    },
    retry: () => void refetch(),
  };
}
