import { useEffect } from 'react';

import type { Field } from '@/core/fields';
import { readAnswer, type HttpResponse } from '@/core/http';
import { usePagedList } from '@/core/query';
import { useAuth } from '@/core/session';

import type { AuthorizationsQuery } from '../service/AuthorizationAndSolicitationsService';
import { ALL } from './statuses';

const PAGE_SIZE = 10;

interface Source<Item> {
  /** The path of the list, which its queries are kept under. */
  path: string;
  ask: (query: AuthorizationsQuery) => Promise<HttpResponse>;
  record: Field<{ items: Item[]; total: number; pages: number }>;
  /** Names its answer where that fails. */
  name: string;
}

/** A list of the beneficiary's that the back end filters. Records without a status count, but never show. */
export function useAuthorizationPages<Item extends { dsSituacao?: string }>(source: Source<Item>, status: string) {
  const beneficiary = useAuth().selectedBeneficiary?.cdUsuarioC;
  const list = usePagedList({
    queryKey: [source.path, beneficiary, status],
    loadPage: async (page) => {
      const query = { page, size: PAGE_SIZE, ...(status !== ALL && { situacoes: status }) };
      const {
        items = [],
        total = 0,
        pages = 0,
      } = readAnswer(await source.ask(query), source.record, source.name) ?? {};
      return { items, total, isLast: page >= pages };
    },
    enabled: Boolean(beneficiary),
  });
  const items = list.items.filter(({ dsSituacao }) => dsSituacao);
  const { hasMore, isLoadingMore, isError, loadMore } = list;
  const isBlank = items.length === 0 && hasMore && !isLoadingMore && !isError;
  useEffect(() => {
    if (isBlank) loadMore();
  });
  return {
    ...list,
    items,
    isLoading: list.isLoading || (items.length === 0 && (isLoadingMore || (hasMore && !isError))),
  };
}
