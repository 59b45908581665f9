import { useInfiniteQuery, type QueryKey } from '@tanstack/react-query';

export interface Page<Item> {
  items: Item[];
  /** The number of items on all pages together. */
  total: number;
  /** This page is the last one, even if `total` promises more. An empty page also ends the list. */
  isLast?: boolean;
}

interface PagedListOptions<Item, More> {
  /** Has to contain the list's name, the beneficiary's code and everything that the list is asked with. */
  queryKey: QueryKey;
  /** Loads one page; the first one has the number 1. Fails if the page can't be had. */
  loadPage: (page: number) => Promise<Page<Item> & More>;
  enabled?: boolean;
  retry?: number | false;
  staleTime?: number;
  gcTime?: number;
}

/** A list that the back end gives page by page. If a further page fails, the member keeps the pages that are there. */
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
        // Some answers have no total.
        total: Math.max(pages[0]?.total ?? 0, items.length),
        // The total has changed between two pages, so an item was added or removed: others may stand on both pages, or
        // on neither.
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
    // The request may only have waited for the first pages, which were being loaded again: then the next page is still
    // missing.
    const isStillMissing = now.data?.pageCount === data?.pageCount && now.hasNextPage && !now.isError;
    if (isStillMissing) now = await fetchNextPage({ cancelRefetch: false });
    if (now.data?.isTorn && !now.isError) await refetch({ cancelRefetch: false });
  };
  /** Makes the request again that failed: the one for the next page, or the one for the first pages. */
  const retry = () => void (isFetchNextPageError ? loadNext() : refetch());
  return {
    items,
    total: data?.total ?? 0,
    /** The first page itself, for what the answer tells besides its items. */
    first: data?.first,
    isLoading: isPending || (isTryingAgain && items.length === 0),
    isError,
    error,
    isLoadingMore: isFetchingNextPage || isTryingAgain,
    hasMore: hasNextPage,
    /** Call this at the end of the list. It loads the next page, once, or tries again if that has failed. */
    loadMore: () => {
      if (isError) retry();
      else if (hasNextPage) void loadNext();
    },
    retry,
  };
}
