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
  /** Its preparation loads as soon as it is given, and is kept. */
  exam?: Pick<ScheduleItem, 'cdEspecialidade' | 'dsEspecialidade'>;
  /** The preparation itself, where somebody has it already. */
  known?: string;
}

export function ExamPreparationDrawer({ modalRef, exam, known }: ExamPreparationDrawerProps) {
  const { selectedBeneficiary } = useAuth();
  const code = exam?.cdEspecialidade;
  const {
    data = known,
    isFetching,
    isError,
    refetch,
  } = useQuery({
    queryKey: ['examPreparation', selectedBeneficiary?.cdUsuarioC, String(code)],
    queryFn: () => getPreparoExams(code ?? '', String(selectedBeneficiary?.idadeC ?? '')),
    enabled: code !== undefined && !known,
    staleTime: Infinity,
  });
  // Without the exam's code nobody can say that there is nothing to prepare.
  const hasFailed = isError || (exam !== undefined && code === undefined && !known);
  return (
    <ScheduleOrientationDrawer
      modalRef={modalRef}
      onClose={() => modalRef.current?.close()}
      title={ConvertTitleCase(exam?.dsEspecialidade)}
      description={data && ConvertGuidelines(data)}
      loading={isFetching}
      onRetry={hasFailed ? refetch : undefined}
      notAllowButton
    />
  );
}
