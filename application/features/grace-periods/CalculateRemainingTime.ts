import { sharedNow } from '@/core/http';
import { t } from '@/core/translations';
import { readDate, writeDate } from '@/core/utils';

export interface RemainingTime {
  /** "2 dias", in the last hours "11 horas". */
  title: string;
  /** "dd/MM/yyyy" */
  endDate: string;
  /** True as long as the member still has to wait. The name says the opposite. */
  isPastDate: boolean;
}

/** How long the member still waits, given the day ("dd/MM/yyyy") on which they no longer have to. */
export function CalculateRemainingTime(date: string): RemainingTime {
  const end = readDate(date);
  const minutes = Math.floor(Math.abs(end.getTime() - sharedNow()) / 60_000);
  const hours = Math.round(minutes / 60);
  const days = Math.round(hours / 24);
  return {
    title: days > 0 ? t('AWAIT_PERIOD.DAYS', { days }) : t('AWAIT_PERIOD.HOURS', { hours }),
    endDate: writeDate(end),
    isPastDate: sharedNow() < end.getTime(),
  };
}
