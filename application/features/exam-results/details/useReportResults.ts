import { useQuery } from '@tanstack/react-query';

import { listOrNone, object } from '@/core/fields';
import { readAnswer } from '@/core/http';
import { useAuth } from '@/core/session';

import { ExamResultsService } from '../lists/ExamResultsService';
import { useUnexpectedDialog } from '../lists/failures';
import type { ExamRequest } from '../lists/examRequest';
import { FIVE_MINUTES } from '../lists/useExamRequests';
import { examReport, type ExamReport } from '../reports/examReport';

const reportsAnswer = object({ laudos: listOrNone(examReport) });

async function loadReports(number: string): Promise<ExamReport[]> {
  return readAnswer(await new ExamResultsService().getReportResults(number), reportsAnswer, 'reports')?.laudos ?? [];
}

/**
 * The reports of a request. If the request has no number, nothing more can be asked, and there are only those that came
 * with it.
 */
export function useReportResults(request: ExamRequest | undefined) {
  const number = request?.nuPedido;
  const code = useAuth().selectedBeneficiary?.cdUsuarioC;
  const { data, isPending, isError, isFetching, error, refetch } = useQuery({
    queryKey: ['exam-report-results', code, number],
    queryFn: () => loadReports(String(number)),
    enabled: number !== undefined,
    staleTime: FIVE_MINUTES,
    retry: 2,
  });
  const retry = () => void refetch();
  useUnexpectedDialog(error);
  if (request && number === undefined) return { reports: request.laudos, isLoading: false, isError: false, retry };
  return {
    reports: data ?? [],
    isLoading: isPending || (isError && isFetching),
    isError,
    retry,
  };
}
