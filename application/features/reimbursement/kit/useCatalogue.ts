import { useState } from 'react';

import type { Field } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { useDebouncedSearch, usePagedList } from '@/core/query';
import { useAuth } from '@/core/session';

import { tell } from './events';
import { readPage } from './readPage';
import { useUnexpectedErrorModalReimbursement } from './UnexpectedError';

interface Catalogue<Item, Choice> {
  /** What the answer calls the list. */
  name: string;
  /** All else that the list depends on. */
  about?: unknown;
  item: Field<Item>;
  ask: (params: { search: string; page: number }) => Promise<HttpResponse>;
  choiceOf: (item: Item) => Choice;
  /** A failure shows in the list alone, without a dialog. */
  isQuiet?: boolean;
}

/** A list of the back end for a `SelectButton`, asked for as it opens. */
export function useCatalogue<Item, Choice>({ name, about, item, ask, choiceOf, isQuiet }: Catalogue<Item, Choice>) {
  const { selectedBeneficiary } = useAuth();
  const showError = useUnexpectedErrorModalReimbursement();
  const [isWanted, setIsWanted] = useState(false);
  const { debouncedSearch, setSearch } = useDebouncedSearch();
  const { items, isLoading, isError, loadMore, retry } = usePagedList({
    queryKey: [name, selectedBeneficiary?.cdUsuarioC, about, debouncedSearch],
    enabled: isWanted,
    loadPage: async (page) => {
      const answer = await ask({ search: debouncedSearch, page });
      if ([204, 400, 422].includes(answer.statusCode)) return { items: [], total: 0 };
      if (answer.statusCode !== 200) {
        if (!isQuiet && answer.statusCode !== 401) {
          tell('ERROR_PROCEED_REQUEST');
          showError();
        }
        throw new Error(`${name}: ${answer.statusCode}`);
      }
      const page1 = readPage(answer, name, item);
      return { ...page1, items: page1.items.map(choiceOf) };
    },
  });
  return {
    listData: items,
    loading: isLoading,
    requestError: isError,
    onSearch: setSearch,
    onOpen: () => {
      setSearch('');
      setIsWanted(true);
    },
    onPageForward: loadMore,
    onRetry: retry,
  };
}
