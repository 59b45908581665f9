import { useQuery } from '@tanstack/react-query';

import { list } from '@/core/fields';
import { readAnswer } from '@/core/http';
import { useAuth } from '@/core/session';

import { examRequest, type ExamRequest } from './examRequest';
import { ExamResultsService } from './ExamResultsService';

async function loadRequests(month?: string): Promise<ExamRequest[]> {
  return readAnswer(await new ExamResultsService().getExamResultsV1(month), list(examRequest), 'exams') ?? [];
}

/** The requests of the older list: of a month ("MM/yyyy"), or of the last twelve. */
export function useOlderRequests(month?: string) {
  const code = useAuth().selectedBeneficiary?.cdUsuarioC;
  return useQuery({
    queryKey: ['examResults', code, month],
    queryFn: () => loadRequests(month),
    // Asked for once at each visit.
    staleTime: Infinity,
    gcTime: 0,
  });
}
