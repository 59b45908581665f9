import { useQuery } from '@tanstack/react-query';
import type { RefObject } from 'react';

import { useAuth } from '@/core/session';
import { ConvertGuidelines, ConvertTitleCase } from '@/core/utils';
import type { BottomDrawerHandle } from '@/design-system';

import { getPreparoExams } from '../services/mySchedules';
import type { ScheduleItem } from '../services/records';
import { ScheduleOrientationDrawer } from './ScheduleOrientationDrawer';

interface ExamPreparationDrawerProps {
  modalRef: RefObject<BottomDrawerHandle | null>;
  /** The exam. Its preparation is loaded as soon as this is given. */
  exam?: Pick<ScheduleItem, 'cdEspecialidade' | 'dsEspecialidade'>;
  /** The preparation itself, where somebody has it already. Empty if there is none. */
  known?: string;
}

/** How to prepare for an exam. Only an answer tells that there is nothing to prepare. */
export function ExamPreparationDrawer({ modalRef, exam, known }: ExamPreparationDrawerProps) {
  const { selectedBeneficiary } = useAuth();
  const code = exam?.cdEspecialidade;
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['examPreparation', selectedBeneficiary?.cdUsuarioC, String(code)],
    queryFn: () => getPreparoExams(code ?? '', String(selectedBeneficiary?.idadeC ?? '')),
    enabled: code !== undefined && known === undefined,
    staleTime: Infinity,
  });
  const text = known ?? data;
  // Without the exam's code nobody can say that there is nothing to prepare.
  const hasFailed = isError || (exam !== undefined && code === undefined && known === undefined);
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
