import { t, type TextKey } from '@/core/translations';
import { capitalizeOnlyFirstLetter, Mask, readAnyDate, writeDate } from '@/core/utils';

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
  const moment = readAnyDate(text);
  return Number.isNaN(moment.getTime()) ? text : writeDate(moment);
}

/** The numbers on file that are bare digits, as members write them. */
export const phoneNumbers = (phones: readonly { numero: string }[]): string[] =>
  phones
    .map(({ numero }) => numero)
    .filter((number) => /^\d{2,}$/.test(number))
    .map((number) => (number.length === 8 ? number.replace(/^(....)/, '$1-') : Mask.phone(number)));
