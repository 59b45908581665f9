import { Mask } from '@/core/utils';

import './texts';

type Format = (text: string) => string;
export type MaskName = {
  [Name in keyof typeof Mask]: (typeof Mask)[Name] extends Format ? Name : never;
}[keyof typeof Mask];
/** A function from text to text, the name of one of the app's masks, or a pattern of signs and tests for one sign each. */
export type FieldMask = Format | MaskName | readonly (string | RegExp)[];

const formatOf = (mask: FieldMask): Format => {
  if (typeof mask === 'function') return mask;
  return typeof mask === 'string' ? (Mask[mask] as Format) : (text) => Mask.custom(text, [...mask]);
};

const removing: readonly Format[] = [Mask.numbers, Mask.checkDigit, Mask.cleanNonNumeric, Mask.cleanNumeric];

export const isAmount = (mask?: FieldMask) => mask !== undefined && formatOf(mask) === Mask.currency;
export const isNumber = (mask?: FieldMask) => mask !== undefined && formatOf(mask) === Mask.numbers;

/** "NF 1234 série 1", "1234/2026": joined, the digits would be a number that nobody meant. Blanks may part thousands. */
const holdsSeveral = (text: string) =>
  /\d\D*[\p{L}/]\D*\d/u.test(text) || (/\d\s+\d/.test(text) && !/^\D*\d{1,3}(\s\d{3})+\D*$/.test(text));

/** The text that the field shows for what the form holds. */
export const shownText = (value: unknown, mask?: FieldMask) => {
  const text = value === undefined || value === null ? '' : String(value);
  const format = mask && formatOf(mask);
  return !format || (format === Mask.numbers && holdsSeveral(text)) ? text : format(text);
};

/** The form keeps what the member typed, except for blanks alone and the signs that a mask only takes away: nobody would see them. */
export const keptText = (typed: string, mask?: FieldMask) => {
  if (typed.trim() === '') return '';
  const format = mask && formatOf(mask);
  return format && removing.includes(format) ? shownText(typed, mask) : typed;
};

/** A number that is none is told beside its field. */
export const rulesOf = <Rules extends object>(mask?: FieldMask, rules?: Rules) =>
  isNumber(mask) ? { pattern: { value: /^\d*$/, message: 'FIELDS.ONE_NUMBER' }, ...rules } : rules;
