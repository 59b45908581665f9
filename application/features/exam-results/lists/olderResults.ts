import { t } from '@/core/translations';

import { ExamResultStatusEnum, type ExamRequest } from './examRequest';
import { ALL } from './useExamFilter';

const { AWAITING_RELEASE, PARTIALLY_RELEASED, RELEASED } = ExamResultStatusEnum;

/** The statuses to choose from. None while there is no choice, unless one is applied that must be taken back. */
export function statusOptions(requests: readonly ExamRequest[], applied: string) {
  const found = [
    { value: RELEASED, label: t('EXAM_RESULTS.RELEASED') },
    { value: PARTIALLY_RELEASED, label: t('EXAM_RESULTS.PARTIALLY_RELEASED') },
    { value: AWAITING_RELEASE, label: t('EXAM_RESULTS.AWAITING_RELEASE') },
  ].filter(({ value }) => requests.some(({ dsStatus }) => dsStatus === value));
  if (found.length < 2 && applied === ALL) return undefined;
  return [{ value: ALL, label: t('COMMON.ALL') }, ...found];
}

/** What still waits comes first, an unknown status last; equal ones keep their order. */
export function arrange(requests: readonly ExamRequest[], applied: string): ExamRequest[] {
  const rank = ({ dsStatus = '' }: ExamRequest) =>
    [AWAITING_RELEASE, PARTIALLY_RELEASED, RELEASED].findIndex((status) => status === dsStatus) + 1 || 4;
  return requests
    .filter(({ dsStatus }) => applied === ALL || dsStatus === applied)
    .sort((one, other) => rank(one) - rank(other));
}
