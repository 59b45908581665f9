import { t } from '@/core/translations';

import { ALL, useExamFilter } from './useExamFilter';

/** The filter by kind of exam, which the back end carries out. */
export function useExamTypeFilter() {
  const filter = useExamFilter();
  return {
    ...filter,
    examType: filter.applied === ALL ? undefined : filter.applied,
    title: t('COMMON.FILTERS'),
    label: t('EXAM_RESULTS.EXAM_TYPE'),
    options: [
      { value: ALL, label: t('COMMON.ALL') },
      { value: 'LABORATORIAL', label: t('EXAM_RESULTS.TYPES.LABORATORY') },
      { value: 'IMAGEM', label: t('EXAM_RESULTS.TYPES.IMAGE') },
      { value: 'VARIADOS', label: t('EXAM_RESULTS.TYPES.BOTH') },
    ],
  };
}
