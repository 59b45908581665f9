import { t } from '@/core/translations';
import { formatDateTimeWithText, readDate } from '@/core/utils';

/** "05/03/24 às 14:07"; what is no date stays as it came. */
export function releaseText(dtLaudo = ''): string {
  const text = dtLaudo.trim();
  return Number.isNaN(readDate(text).getTime()) ? dtLaudo : formatDateTimeWithText(text, t('COMMON.TO_THE'));
}
