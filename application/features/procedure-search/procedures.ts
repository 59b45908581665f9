import { code, list, number, object, text, withDefault, type ValueOf } from '@/core/fields';
import { CorvaneApiSignedInFactory, readAnswer } from '@/core/http';
import { usePagedList } from '@/core/query';
import { useAuth } from '@/core/session';

const procedure = object({ cD_PROCEDIMENTO: code, nM_PROCEDIMENTO: text });
export type Procedure = ValueOf<typeof procedure>;
const answer = object({ content: list(procedure), totalRecords: withDefault(number, 0) });

const PAGE_SIZE = 10;

async function search(termo: string, page: number) {
  const found = await CorvaneApiSignedInFactory().request({
    method: 'get',
    url: '/v1/guide-flow/medical-guide/search-procedure',
    params: { termo, page, pageSize: PAGE_SIZE },
  });
  const { content, totalRecords } = readAnswer(found, answer, 'procedures', []);
  return { items: content, total: totalRecords };
}

/** The procedures whose names hold the term, blanks included. */
export function useProcedures(term: string, enabled: boolean) {
  const member = useAuth().selectedBeneficiary?.cdUsuarioC;
  return usePagedList({
    queryKey: ['medical-guide', 'getProcedures', member, term],
    loadPage: (page) => search(term, page),
    enabled,
  });
}
