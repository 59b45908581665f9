import { useEffect, useMemo } from 'react';

import { code, list, object, text, withDefault } from '@/core/fields';
import { usePagedList, type Page } from '@/core/query';
import { useAuth } from '@/core/session';
import { normalizeString, searchFor } from '@/core/utils';
import { HttpStatusCode } from '@/core/vocabulary';

import { previewReimbursementService } from '../PreviewReimbursementService';

const PAGE_SIZE = 300;

export interface Procedure {
  code: string;
  description: string;
  /** The form in which it is searched. */
  plain: string;
}

const procedure = object({ code, description: withDefault(text, '') });

async function loadPage(page: number): Promise<Page<Procedure>> {
  const { statusCode, body } = await previewReimbursementService().getProcedures({ page, size: PAGE_SIZE });
  if (statusCode === HttpStatusCode.noContent) return { items: [], total: 0 };
  if (statusCode !== HttpStatusCode.ok) throw new Error(`procedures: ${statusCode}`);
  const { procedure: all } = (body as { content?: { procedure?: unknown } } | undefined)?.content ?? {};
  return {
    items: list(procedure)
      .read(all, 'procedures')
      .map((one) => ({
        code: String(one.code),
        description: one.description,
        plain: normalizeString(`${one.description} ${one.code}`),
      })),
    // Only a full page has another one behind it. More than that are all that there are.
    total: Infinity,
    isLast: !Array.isArray(all) || all.length !== PAGE_SIZE,
  };
}

/** The procedures that an estimate can be had for. They are loaded at the first search, and searched on the phone. */
export function useProcedures(term: string, shown: number) {
  const isWanted = term !== '';
  const { selectedBeneficiary } = useAuth();
  const { items, isLoading, isError, isLoadingMore, hasMore, loadMore, retry } = usePagedList({
    queryKey: ['procedure-reimbursemente-preview-infinity', selectedBeneficiary?.cdUsuarioC],
    loadPage,
    enabled: isWanted,
  });
  const found = useMemo(() => {
    const fits = searchFor(term);
    return isWanted ? items.filter(({ plain }) => fits(plain)) : [];
  }, [items, term, isWanted]);
  const needsMore = isWanted && hasMore && !isError && !isLoadingMore && found.length <= shown;
  useEffect(() => {
    if (needsMore) loadMore();
  });
  return {
    found,
    /** Nothing can be said yet. */
    isLoading: isWanted && !isError && (isLoading || (found.length === 0 && hasMore)),
    hasFailed: isError,
    retry,
  };
}
