import { t } from '@/core/translations';
import { convertDateToBR, twoDigits } from '@/core/utils';

/** "05/03/24 às 14:07"; what is no date stays as it came. */
export function releaseText(dtLaudo = ''): string {
  const date = convertDateToBR(dtLaudo.trim());
  if (Number.isNaN(date.getTime())) return dtLaudo;
  const day = [date.getDate(), date.getMonth() + 1, date.getFullYear() % 100].map(twoDigits).join('/');
  return `${day} ${t('COMMON.TO_THE')} ${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
}
