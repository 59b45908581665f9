import {
  amount,
  code,
  list,
  listOrNone,
  number,
  object,
  optional,
  text,
  withDefault,
  type ValueOf,
} from '@/core/fields';
import { readAnswer } from '@/core/http';
import { usePagedList } from '@/core/query';
import { useAuth } from '@/core/session';

import { DentalGuideService } from '../dental/DentalGuideService';

const procedure = object({ cdProcedimento: code, nmProcedimento: text, valorProcedimento: optional(amount) });
export type CoPayment = ValueOf<typeof procedure>;

const group = { cdGrupo: withDefault(text, ''), dsGrupo: withDefault(text, '') };
const answer = object({
  grupoProcedimento: list(object({ ...group, procedimentos: listOrNone(procedure) })),
  totalItems: withDefault(number, 0),
  grupos: listOrNone(object(group)),
});

/** A procedure with its group: groups go on from page to page. */
export type CoPaymentRow = CoPayment & { group: string; page: number };

const PAGE_SIZE = 10;
const NONE = [204, 422];
const service = new DentalGuideService();

async function loadPage(page: number, search: string, cdGrupo: string) {
  const table = await service.getFranchiseTable({
    ...(search && { nmProcedimento: search.toLocaleUpperCase('pt-BR') }),
    ...(cdGrupo && { cdGrupo }),
    limit: PAGE_SIZE,
    page,
  });
  const { grupoProcedimento = [], totalItems = 0, grupos = [] } = readAnswer(table, answer, 'co-payments', NONE) ?? {};
  const items = grupoProcedimento.flatMap(({ dsGrupo, procedimentos }) =>
    procedimentos.map((one): CoPaymentRow => ({ ...one, group: dsGrupo, page })),
  );
  return { items, total: totalItems, groups: grupos.filter(({ cdGrupo, dsGrupo }) => cdGrupo && dsGrupo) };
}

/** The procedures whose names hold the search, of one group or of all. */
export function useCoPayments(search: string, group: string) {
  const member = useAuth().selectedBeneficiary?.cdUsuarioC;
  return usePagedList({
    queryKey: ['get_franchise_table', member, search, group],
    loadPage: (page) => loadPage(page, search, group),
  });
}

export interface CoPaymentSection {
  title: string;
  data: CoPaymentRow[];
}

/** The rows under their groups. Each page heads its own. */
export function sectionsOf(rows: readonly CoPaymentRow[]): CoPaymentSection[] {
  const sections: CoPaymentSection[] = [];
  rows.forEach((row, at) => {
    const before = rows[at - 1];
    const isSame = before?.group === row.group && before.page === row.page;
    if (isSame) sections.at(-1)?.data.push(row);
    else sections.push({ title: row.group, data: [row] });
  });
  return sections;
}
