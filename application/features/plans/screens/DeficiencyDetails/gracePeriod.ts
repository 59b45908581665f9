import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInYears } from 'date-fns/differenceInYears';

import type { Beneficiary } from '@/core/database';
import { sharedNow } from '@/core/http';
import { readDate } from '@/core/utils';
import { PlanTypes } from '@/core/vocabulary';

/** The day on which the waiting time of this beneficiary's plan ends. */
export const endOfGracePeriod = ({ tipoPlanoC, dtCarenciaC, dtCarenciaOdontoC }: Beneficiary) =>
  tipoPlanoC === PlanTypes.ODONTO ? dtCarenciaOdontoC : dtCarenciaC;

/** The whole years or days between now and a day, before or after it; nothing when there is no such day. */
export function timeUntil(day = '', now = new Date(sharedNow())): string | undefined {
  const end = readDate(day);
  if (Number.isNaN(end.getTime())) return undefined;
  const years = Math.abs(differenceInYears(end, now));
  return years > 0 ? `${years} anos` : `${Math.abs(differenceInDays(end, now))} dias`;
}
