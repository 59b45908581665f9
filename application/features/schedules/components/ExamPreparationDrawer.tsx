import { useQuery } from '@tanstack/react-query';
import type { RefObject } from 'react';

import { useAuth } from '@/core/session';
import { ConvertGuidelines, ConvertTitleCase } from '@/core/utils';
import type { BottomDrawerHandle } from '@/design-system';

import { getPreparoExams } from '../services/mySchedules';
import type { ScheduleItem } from '../services/records';
import { ScheduleOrientationDrawer } from './ScheduleOrientationDrawer';

interface Exam {
  /** The exam. Its preparation is loaded as soon as this is given. */
  exam?: Pick<ScheduleItem, 'cdEspecialidade' | 'dsEspecialidade'>;
  /** The preparation itself, where somebody has it already. */
  known?: string;
  /** The exam is known to need one. */
  isNeeded?: boolean;
}

/** How to prepare for an exam. Only an answer tells that there is nothing to prepare. */
export function useExamPreparation({ exam, known, isNeeded }: Exam) {
  const { selectedBeneficiary } = useAuth();
  const code = exam?.cdEspecialidade;
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['examPreparation', selectedBeneficiary?.cdUsuarioC, String(code), isNeeded],
    queryFn: () => getPreparoExams(code ?? '', String(selectedBeneficiary?.idadeC ?? ''), isNeeded),
    enabled: code !== undefined && !known,
    staleTime: Infinity,
  });
  return { text: known || data, hasNone: !known && data?.trim() === '', isFetching, isError, refetch };
}

interface ExamPreparationDrawerProps extends Exam {
  modalRef: RefObject<BottomDrawerHandle | null>;
}

export function ExamPreparationDrawer({ modalRef, exam, known, isNeeded }: ExamPreparationDrawerProps) {
  const { text, isFetching, isError, refetch } = useExamPreparation({ exam, known, isNeeded });
  // Without the exam's code nobody can say that there is nothing to prepare.
  const hasFailed = isError || (exam !== undefined && exam.cdEspecialidade === undefined && !known);
  return (
    <ScheduleOrientationDrawer
      modalRef={modalRef}
      onClose={() => modalRef.current?.close()}
      title={ConvertTitleCase(exam?.dsEspecialidade)}
      description={text && ConvertGuidelines(text)}
      loading={isFetching}
      onRetry={hasFailed ? refetch : undefined}
      notAllowButton
    />
  );
}
