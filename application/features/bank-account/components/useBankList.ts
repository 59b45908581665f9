import { useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { integer, list, object, text, withDefault } from '@/core/fields';
import { queryClient, useDebouncedSearch, usePagedList } from '@/core/query';

import { BankAccountService } from '../BankAccountService';

const LIMIT = 20;
const keyOf = (search: string) => ['get-banking-institutions-my-profile', search];
const answer = object({
  content: object({ banks: list(object({ code: text, description: text })), total: withDefault(integer, 0) }),
});

async function loadBanks(search: string, page: number) {
  const { statusCode, body } = await new BankAccountService().getBankingInstitutions({ search, limit: LIMIT, page });
  if ([204, 400, 422].includes(statusCode)) return { items: [], total: 0 };
  if (statusCode !== 200) {
    if (statusCode !== 401) showUnexpectedError(() => queryClient.refetchQueries({ queryKey: keyOf(search) }));
    throw new Error(`Banks: ${statusCode}`);
  }
  const { banks, total } = answer.read(body, 'banks').content;
  return { items: banks.map(({ code, description }) => ({ text: `${code} - ${description}`, value: code })), total };
}

/** The banks for a `SelectButton`, asked for as it opens. */
export function useBankList() {
  const [isWanted, setIsWanted] = useState(false);
  const { debouncedSearch, setSearch } = useDebouncedSearch();
  const { items, isLoading, isError, loadMore, retry } = usePagedList({
    queryKey: keyOf(debouncedSearch),
    enabled: isWanted,
    loadPage: (page) => loadBanks(debouncedSearch, page),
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
