import { readAnswer } from '@/core/http';
import { usePagedList, type Page } from '@/core/query';
import { useAuth } from '@/core/session';

import { ExamResultsService, type ExamRequestsParams } from './ExamResultsService';
import { examRequestPage, type ExamRequest } from './examRequest';
import { useUnexpectedDialog } from './failures';

const PAGE_SIZE = 20;
export const FIVE_MINUTES = 300_000;

async function loadPage(page: number, filters: ExamRequestsParams): Promise<Page<ExamRequest>> {
  const answer = await new ExamResultsService().getExamPartialResults({
    page,
    limit: PAGE_SIZE,
    ...filters,
  });
  const { result = [], total = 0, totalPerPage = 0 } = readAnswer(answer, examRequestPage, 'exam requests') ?? {};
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
  useUnexpectedDialog(requests.error);
  return requests;
}
