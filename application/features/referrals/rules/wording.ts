import { t, type TextKey } from '@/core/translations';
import { capitalizeOnlyFirstLetter, dayFirst, Mask, writeDate } from '@/core/utils';

import { ReferalTypeEnum } from '../services/records';

const names: Partial<Record<string, TextKey>> = {
  [ReferalTypeEnum.EXAM]: 'COMMON.EXAM',
  [ReferalTypeEnum.CIRURGY]: 'COMMON.SURGERY',
  [ReferalTypeEnum.CONSULT]: 'COMMON.APPOINTMENT',
};

export function getReferralProcedureTypeName(type: string): string | undefined {
  const name = names[type];
  return name && t(name);
}

export const formatProcedureName = capitalizeOnlyFirstLetter;

/** An ISO 8601 date or date-time as "dd/MM/yyyy"; any other text as it is. */
export function formatProcedureDate(text?: string | null): string {
  if (!text) return '--/--/----';
  if (/^\d{4}-\d{2}-\d{2}$/.test(text)) return dayFirst(text);
  const moment = new Date(/^\d{4}-\d{2}-\d{2}T/.test(text) ? text : NaN);
  return Number.isNaN(moment.getTime()) ? text : writeDate(moment);
}

/** The numbers that can be dialled, as members write them. */
export const phoneNumbers = (phones: readonly { numero: string }[]): string[] =>
  phones
    .map(({ numero }) => numero)
    .filter((number) => /^\d{2,}$/.test(number))
    .map((number) => (number.length === 8 ? number.replace(/^(....)/, '$1-') : Mask.phone(number)));
