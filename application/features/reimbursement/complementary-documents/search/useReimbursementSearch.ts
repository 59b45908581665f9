import { useRef, useState } from 'react';

import { amount, day, flag, integer, object, optional, text, withDefault } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { useAuth } from '@/core/session';
import { holdPlace } from '@/navigation/place';

import { readPage } from '../../kit/readPage';
import { tell } from '../events';
import { SendingAdditionalDocumentsService } from '../SendingAdditionalDocumentsService';

const PAGE_SIZE = 3;

const listedRequest = object({
  request: text,
  totalReportedAmount: withDefault(amount, 0),
  registeredDate: optional(day),
  executorName: optional(text),
  document: optional(text),
});
const searched = object({ content: object({ canSendDocs: flag, requestCode: optional(integer) }) });

/** A request that may get documents. Only a list tells more of it than its number. */
export interface FoundRequest {
  request: string;
  requestCode: number;
  details?: { cents: number; day: string; provider: string; document: string };
}

interface Found {
  requests: FoundRequest[];
  total: number;
}

/** `notFound`: no such number; `closed`: it takes no documents now; `failed`: the answer can't be read. */
export type SearchTrouble = 'notFound' | 'closed' | 'failed';

function readOne(answer: HttpResponse, request: string): Found | SearchTrouble {
  if (answer.statusCode === 204) return 'notFound';
  if (answer.statusCode !== 200) return 'closed';
  const { canSendDocs, requestCode } = searched.read(answer.body, 'reimbursement').content;
  if (!canSendDocs || requestCode === undefined) return 'closed';
  return { requests: [{ request, requestCode }], total: 1 };
}

function readList(answer: HttpResponse): Found | SearchTrouble {
  if (answer.statusCode === 204) return 'notFound';
  if (answer.statusCode !== 200) return 'closed';
  const { items, total } = readPage(answer, 'requests', listedRequest);
  if (items.length === 0) return 'notFound';
  const requests = items.map(({ request, totalReportedAmount, registeredDate = '', executorName = '', document }) => ({
    request,
    // The end of the number is its code.
    requestCode: Number(request.slice(-7)),
    details: {
      cents: Math.round(totalReportedAmount * 100),
      day: registeredDate,
      provider: executorName,
      document: document ?? '',
    },
  }));
  return { requests, total };
}

/**
 * Looks for a reimbursement by its number: that very one, or with `isList` all requests under the number. What was found
 * belongs to the number that was searched.
 */
export function useReimbursementSearch(isList: boolean) {
  const { infosBeneficiary } = useAuth();
  const [found, setFound] = useState<Found & { number: string }>();
  const [page, setPage] = useState(0);
  const [trouble, setTrouble] = useState<SearchTrouble>();
  // The last press counts.
  const turn = useRef(0);

  const ask = async (number: string, wanted: number): Promise<Found | SearchTrouble> => {
    const service = new SendingAdditionalDocumentsService();
    if (!isList) return readOne(await service.getReimbursementByProtocol({ request: number }), number);
    const userCode = infosBeneficiary?.beneficiary?.cdUsuarioC ?? '';
    const question = { page: wanted, limit: String(PAGE_SIZE), userCode, reference: number };
    return readList(await service.getSearchRequests(question));
  };
  const load = async (number: string, before: FoundRequest[], wanted: number) => {
    const own = (turn.current += 1);
    setTrouble(undefined);
    setPage(wanted);
    const isHere = holdPlace();
    const result = await ask(number, wanted).catch((): SearchTrouble => 'failed');
    if (own !== turn.current) return;
    setPage(0);
    if (typeof result === 'string') {
      if (result === 'closed') tell('MODAL_PROTOCOL_CANNOT_SEND_DOCS');
      if (isHere()) setTrouble(result);
      return;
    }
    tell('VIEW_PROTOCOL_FOUNDED');
    setFound({ number, total: result.total, requests: [...before, ...result.requests] });
  };
  return {
    found,
    trouble,
    forgetTrouble: () => setTrouble(undefined),
    isSearching: page === 1,
    isLoadingMore: page > 1,
    search: (number: string) => {
      setFound(undefined);
      void load(number, [], 1);
    },
    loadMore: () => {
      if (found) void load(found.number, found.requests, Math.ceil(found.requests.length / PAGE_SIZE) + 1);
    },
  };
}
