import { usePagedList, type Page } from '@/core/query';
import { useAuth } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';

import { ExamResultsService, type ExamRequestsParams } from './ExamResultsService';
import { examRequestPage, type ExamRequest } from './examRequest';
import { failureFor, useUnexpectedDialog } from './failures';

const PAGE_SIZE = 20;
export const FIVE_MINUTES = 300_000;

async function loadPage(page: number, filters: ExamRequestsParams): Promise<Page<ExamRequest>> {
  const { statusCode, body } = await new ExamResultsService().getExamPartialResults({
    page,
    limit: PAGE_SIZE,
    ...filters,
  });
  if (statusCode === HttpStatusCode.noContent) return { items: [], total: 0 };
  if (statusCode !== HttpStatusCode.ok) throw failureFor(statusCode);
  const { result, total, totalPerPage } = examRequestPage.read(body, 'exam requests');
  return { items: result, total, isLast: !(totalPerPage > 0 && page * totalPerPage < total) };
}

/** The beneficiary's exam requests, filtered by the back end. */
export function useExamRequests(filters: ExamRequestsParams) {
  const code = useAuth().selectedBeneficiary?.cdUsuarioC;
  const requests = usePagedList({
    queryKey: ['examPartialResults', code, filters],
    loadPage: (page) => loadPage(page, filters),
    enabled: Boolean(code),
    retry: 2,
    staleTime: FIVE_MINUTES,
  });
  useUnexpectedDialog(requests.error, requests.retry);
  return requests;
}
